import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** What the nodes of trees ask and tell. Each kind of scene has its own. */
export abstract class Blackboard extends BaseComponent {}
