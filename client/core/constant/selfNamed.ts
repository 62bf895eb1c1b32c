/** An enumeration in which the value of each member is its own name. */
export function selfNamed<N extends string>(names: readonly N[]): { readonly [Name in N]: Name } {
  return Object.fromEntries(names.map((name) => [name, name])) as { [Name in N]: Name };
}
