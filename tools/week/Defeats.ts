/** Where he has lost on a day, and after how many seconds he has won there. */
export class Defeats {
  #today = new Map<string, { lost: number; since: number; cured: number }>();

  fought(place: string, hasWon: boolean, time: number): void {
    const defeat = this.#today.get(place);
    if (!hasWon && !defeat) this.#today.set(place, { lost: 1, since: time, cured: 0 });
    else if (!hasWon) defeat!.lost++;
    else if (defeat) defeat.cured ||= time - defeat.since;
  }

  endDay(): string[] {
    const lines = [...this.#today].map(([place, { lost, cured }]) => `${place} ${lost} ×, ${cured ? `won ${Math.round(cured)} s later` : 'never won'}`);
    this.#today.clear();
    return lines;
  }
}
