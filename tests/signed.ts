import { signature } from '#client/rules/signature';
import type { HostParts } from '#host/HostParts';
import type { HttpServices } from '#host/http/HttpServices';

/** Asks a service as any page can: `ask('login_api', { action: 'login', username: 'ann' })` resolves to its answer. */
export function signed({ settings }: HostParts, services: HttpServices) {
  return async (service: string, values: Readonly<Record<string, string>>, from = 'home'): Promise<any> => {
    const query = Object.entries(values);
    const sign = signature(query, settings.signKey + settings.project);
    return (await services.answer(new URL(`http://host/${service}?${new URLSearchParams([...query, ['sign', sign]])}`), from))!.body;
  };
}
