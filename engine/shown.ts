/** A property whose change shows: `@shown accessor size = 24;`. What the prefab sets comes before anything is drawn. */
export function shown<T extends { redraw(): void }, V>(
  { get, set }: ClassAccessorDecoratorTarget<T, V>,
  _context: ClassAccessorDecoratorContext<T, V>,
): ClassAccessorDecoratorResult<T, V> {
  return {
    set(value) {
      if (get.call(this) === value) return;
      set.call(this, value);
      this.redraw();
    },
  };
}
