export enum MultOptGroupTypes {
  NumberChanged,
}
