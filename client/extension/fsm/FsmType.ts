/** The two events of a state: it is entered, it is left. */
export enum FsmType {
  InState,
  OutState,
}
