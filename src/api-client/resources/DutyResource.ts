/*
 * Offers the standard record calls for duties, and adds calls for a duty's vehicle location,
 * cancellation, polyline, stub and history. Calls about one duty build their path from its id with
 * pathOf. Bulk posting and search hang off the resource path itself, and the list of stubs has a
 * path of its own.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { ListPage } from '@/api-client/agent/ListPage';
import { Resources } from '@/domain/enumerations/Resources';
import type { VehicleLocation } from '@/domain/records/Vehicle';

/** Drivers' shifts with a vehicle. */
export class DutyResource extends GenericResource {
  post = this.buildPost();
  patch = this.buildPatch();
  del = this.buildDel();
  get = this.buildGet();
  list = this.buildList();

  constructor(agent: HttpAgent) {
    super(Resources.Duties, agent);
  }

  getLastVehicleLocation = async (dutyId: string): Promise<VehicleLocation> =>
    bodyOf(this.agent.get(this.pathOf(dutyId, 'vehicleLocation')));

  /**
   * Shares its path with getLastVehicleLocation; the HTTP method decides whether a location is
   * reported or read.
   */
  postVehicleLocation = async (dutyId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(dutyId, 'vehicleLocation'), body));

  cancel = async (dutyId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(dutyId, 'cancellation')));

  getPolyline = async (dutyId: string, params: object = {}): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(dutyId, 'polyline'), { params }));

  getStub = async (dutyId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(dutyId, 'stub')));

  /**
   * Uses listAt because the stubs are at dutyStubs and not below the duties path; fetchAll stays
   * off unless the caller asks for it.
   */
  listStubs = async (params?: object, fetchAll = false): Promise<ListPage<unknown>> =>
    this.listAt('dutyStubs', params, fetchAll);

  postBulk = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post(`${this.resource}/bulk`, body));

  getHistory = async (dutyId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(dutyId, 'history')));

  search = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${this.resource}/search`, { params }));
}
