import { cp } from 'node:fs/promises';
import { join } from 'node:path';

const MATERIALS = 'resources/materials';

/** Materials are written as the client reads them. */
export async function buildMaterials(folder = 'build/assets'): Promise<void> {
  await cp(join('content/bundles', MATERIALS), join(folder, MATERIALS), { recursive: true });
}
