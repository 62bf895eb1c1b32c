/*
 * Puts the HTTP side of the host together: one `HttpServices` is made from the host's parts, and
 * the add functions register their actions on that same object before it is returned. They also
 * receive the same `parts`, and so share its state, except for the words service, which needs
 * none.
 */
import type { HostParts } from '#host/HostParts';
import { addAccountService } from '#host/http/accountService';
import { addCentreService } from '#host/http/centreService';
import { addCommunityService } from '#host/http/communityService';
import { HttpServices } from '#host/http/HttpServices';
import { addRechargeService } from '#host/http/rechargeService';
import { addReportService } from '#host/http/reportService';
import { addServerService } from '#host/http/serverService';
import { addWordService } from '#host/http/wordService';

/** All HTTP services. A feature that asks for something over HTTP adds its own here. */
export function gameServices(parts: HostParts): HttpServices {
  const services = new HttpServices(parts);
  addAccountService(services, parts);
  addServerService(services, parts);
  addCentreService(services, parts);
  addReportService(services, parts);
  addRechargeService(services, parts);
  addCommunityService(services, parts);
  addWordService(services);
  return services;
}
