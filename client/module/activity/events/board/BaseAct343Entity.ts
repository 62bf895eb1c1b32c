import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** Something on the board, at a point of its grid. */
export class BaseAct343EntityVo {
  x = 0;
  y = 0;
  /** -1: it has no place of its own among the others. */
  zIndex = -1;
}

export abstract class BaseAct343Entity<Vo extends BaseAct343EntityVo = BaseAct343EntityVo> extends BaseComponent {
  vo!: Vo;
}
