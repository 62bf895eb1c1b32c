export class BattelFormationData {
  list: unknown[] = [];
}
