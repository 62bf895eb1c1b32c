import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { serverModules } from '#host/game/modules';

/** `PutOn_Hero_C2S` belongs to `Hero`; features are called like their server modules, but for these. */
const OTHER_NAMES: Partial<Record<Module, string>> = { [Module.Risk]: 'HangUpSystem', [Module.HeroTransform]: 'TransformHero' };

const hosted = new Set(serverModules.flatMap(({ define }) => define.messages.map(({ record }) => record.name.split('_')[1])));

/** Whether the host knows the feature already. */
export const isHosted = (feature: Module): boolean => hosted.has(OTHER_NAMES[feature] ?? Module[feature]);
