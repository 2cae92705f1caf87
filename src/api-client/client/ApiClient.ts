import { GlobalResource } from '@/api-client/resources/GlobalResource';
import { OrganizationResource } from '@/api-client/resources/OrganizationResource';
import { UserResource } from '@/api-client/resources/UserResource';
import { BaseClient } from './BaseClient';

/** The platform's API, one property for each of its resources. Building a client sends nothing. */
export class ApiClient extends BaseClient {
  readonly users = new UserResource(this.agent);
  readonly organizations = new OrganizationResource(this.agent);
  readonly global = new GlobalResource(this.agent);
}
