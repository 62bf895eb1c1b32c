import { build, type Rolldown } from 'vite';

/** A source file with all that it imports, as a script for a page. What it exports goes by `name` there. */
export async function bundle(entry: string, name: string): Promise<string> {
  const [built] = (await build({
    logLevel: 'warn',
    configFile: false,
    build: { write: false, lib: { entry, formats: ['iife'], name } },
  })) as Rolldown.RolldownOutput[];
  return built!.output[0].code;
}
