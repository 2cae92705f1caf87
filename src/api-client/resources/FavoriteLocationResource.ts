/*
 * Offers the full set of record calls for favourite locations, delete included. The builders are
 * typed to the FavoriteLocation record, except the one for delete, which is given no record type.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';

export class FavoriteLocationResource extends GenericResource {
  get = this.buildGet<FavoriteLocation>();
  list = this.buildList<FavoriteLocation>();
  patch = this.buildPatch<FavoriteLocation>();
  post = this.buildPost<FavoriteLocation>();
  del = this.buildDel();

  constructor(agent: HttpAgent) {
    super(Resources.FavoriteLocations, agent);
  }
}
