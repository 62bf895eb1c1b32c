type LinkHandler = (touch: unknown, param: string) => unknown;

const declared = new WeakSet<LinkHandler>();

/** Lets links of rich texts call this method. Others they can't reach, whatever name the markup gives. */
export function linkHandler<T extends LinkHandler>(method: T, _context: ClassMethodDecoratorContext): void {
  declared.add(method);
}

export function followLink(target: object, name: string, touch: unknown, param: string): void {
  const method = (target as Record<string, unknown>)[name] as LinkHandler;
  if (declared.has(method)) method.call(target, touch, param);
}
