/*
 * Offers get, list, patch and post for announcements, typed by the Announcement record.
 * GenericResource builds the calls from the path and agent that the constructor passes up, and no
 * delete is defined here.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { Announcement } from '@/domain/records/Announcement';

export class AnnouncementResource extends GenericResource {
  get = this.buildGet<Announcement>();
  list = this.buildList<Announcement>();
  patch = this.buildPatch<Announcement>();
  post = this.buildPost<Announcement>();

  constructor(agent: HttpAgent) {
    super(Resources.Announcements, agent);
  }
}
