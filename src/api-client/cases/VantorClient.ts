/*
 * Gathers the case-management resources in one client. The constructor inherited from BaseClient
 * builds a single agent from the config, and each field hands that agent to its resource, so the
 * host and token settings are given once. A call such as cases.list then runs from the client to
 * the resource and out through the shared agent.
 */
import { BaseClient } from '@/api-client/client/BaseClient';
import { CaseFormResource } from './CaseFormResource';
import { CaseLetterResource } from './CaseLetterResource';
import { CaseResource } from './CaseResource';
import { CaseStatusResource } from './CaseStatusResource';
import { CaseTypeResource } from './CaseTypeResource';
import { FormContentResource } from './FormContentResource';
import { FormResource } from './FormResource';
import { LetterResource } from './LetterResource';
import { NylasAuthResource } from './NylasAuthResource';
import { NylasOrganizationGrantResource } from './NylasOrganizationGrantResource';
import { PublicResource } from './PublicResource';

/** The platform's case management: cases about users, with their forms and letters. */
export class VantorClient extends BaseClient {
  /**
   * These initialisers run after the BaseClient constructor has returned, which is why this.agent
   * is already set here.
   */
  readonly caseForms = new CaseFormResource(this.agent);
  readonly caseLetters = new CaseLetterResource(this.agent);
  readonly cases = new CaseResource(this.agent);
  readonly caseStatuses = new CaseStatusResource(this.agent);
  readonly caseTypes = new CaseTypeResource(this.agent);
  readonly formContents = new FormContentResource(this.agent);
  readonly forms = new FormResource(this.agent);
  readonly letters = new LetterResource(this.agent);
  readonly nylasAdminGrants = new NylasAuthResource(this.agent);
  readonly nylasAuth = new NylasAuthResource(this.agent);
  readonly nylasOrganizationGrants = new NylasOrganizationGrantResource(this.agent);
  readonly public = new PublicResource(this.agent);
}
