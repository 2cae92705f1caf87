/*
 * Manages riders with the five standard calls and reads or sets what belongs to one rider: address
 * suggestions, a summary and a phone PIN. The extra calls build their paths from the rider's id
 * and return the unwrapped body.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Point } from '@/domain/records/Geometry';
import type { Rider } from '@/domain/records/Rider';

export class RiderResource extends GenericResource {
  get = this.buildGet<Rider>();
  list = this.buildList<Rider>();
  patch = this.buildPatch<Rider>();
  del = this.buildDel();
  post = this.buildPost<Rider>();

  constructor(agent: HttpAgent) {
    super(Resources.Riders, agent);
  }

  /** Where the rider went before. */
  getAddressSuggestions = async (
    riderId: string,
  ): Promise<{ data: { address: string; location: Point }[] }> =>
    bodyOf(this.agent.get(this.pathOf(riderId, 'addressSuggestions')));

  getSummary = async (riderId: string, params: object): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(riderId, 'summary'), { params }));

  /**
   * Shares its path with postPhonePin. The answer is untyped, so check its shape before use.
   */
  getPhonePin = async (riderId: string): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(riderId, 'phonePin')));

  /**
   * Takes the PIN as a string, which keeps leading zeros: 0042 would shrink to 42 as a number.
   */
  postPhonePin = async (riderId: string, phonePin: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(riderId, 'phonePin'), { phonePin }));
}
