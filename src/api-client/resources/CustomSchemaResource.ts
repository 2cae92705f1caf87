/*
 * Lists, creates and changes custom fields through the inherited builders, and adds calls for
 * native object extensions and field groups.
 */
import { bodyOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { ObjectExtensions } from '@/domain/records/CustomFieldDefinition';

/** Fields that organisations add to the platform's records. */
export class CustomSchemaResource extends GenericResource {
  list = this.buildList();
  post = this.buildPost();
  patch = this.buildPatch();

  constructor(agent: HttpAgent) {
    super(Resources.CustomFields, agent);
  }

  /**
   * The path is written out, so a change to the CustomFields constant moves neither this call nor
   * postCustomFieldGroup.
   */
  getNativeObjectExtensions = async (): Promise<ObjectExtensions> =>
    bodyOf(this.agent.get('customSchemas/nativeObjectExtensions'));

  postCustomFieldGroup = async (): Promise<unknown> =>
    bodyOf(this.agent.post('customSchemas/fieldGroups'));
}
