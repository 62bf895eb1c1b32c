import { defineModule } from '#client/extension/stream/defineModule';
import * as Proto from '#client/proxy/proto/ShopProto';

export const ShopDefine = defineModule(117, Proto);
