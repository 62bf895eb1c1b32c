import { ResPathUtils } from '#client/core/utils/ResPathUtils';

/** A look names its model, whose file lies in a folder of that name. Some callers give the whole path. */
export const modelPath = (name: string): string => (name.includes('/') ? name : ResPathUtils.getModelPath(`${name}/${name}`));
