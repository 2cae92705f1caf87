/*
 * Gathers the resources for staff in one client, with the same structure as the other clients:
 * BaseClient builds the agent from the config and each resource sends through it. The resources
 * keep to their own paths, so they depend on one another neither for state nor for an order of
 * calls. The class is separate from the client for whole organisations' use, though both have an
 * organizations property.
 */
import { BillingAccountAssignmentResource } from '@/api-client/resources/BillingAccountAssignmentResource';
import { BillingAccountMetricsResource } from '@/api-client/resources/BillingAccountMetricsResource';
import { BillingAccountResource } from '@/api-client/resources/BillingAccountResource';
import { DataMigrationResource } from '@/api-client/resources/DataMigrationResource';
import { FeatureFlagResource } from '@/api-client/resources/FeatureFlagResource';
import { FileResource } from '@/api-client/resources/FileResource';
import { GeographyResource } from '@/api-client/resources/GeographyResource';
import { MobileAppReleaseResource } from '@/api-client/resources/MobileAppReleaseResource';
import { MobileAppResource } from '@/api-client/resources/MobileAppResource';
import { OrganizationResource } from '@/api-client/resources/OrganizationResource';
import { ReportResource } from '@/api-client/resources/ReportResource';
import { SamplePointsResource } from '@/api-client/resources/SamplePointsResource';
import { SuperAdminResource } from '@/api-client/resources/SuperAdminResource';
import { UploadResource } from '@/api-client/resources/UploadResource';
import { WorkOsResource } from '@/api-client/resources/WorkOsResource';
import { BaseClient } from './BaseClient';

/** What the platform's own staff use across organisations. */
export class SuperAdminApiClient extends BaseClient {
  /**
   * BaseClient's constructor has set this.agent before this and the following initialisers run, so
   * a field may use it, whatever its place in the list.
   */
  readonly billingAccountAssignments = new BillingAccountAssignmentResource(this.agent);
  readonly billingAccounts = new BillingAccountResource(this.agent);
  /**
   * Its calls go below one billing account, such as billingAccounts/b/usageMetrics, with the start
   * and end dates in the query.
   */
  readonly billingAccountMetrics = new BillingAccountMetricsResource(this.agent);
  readonly files = new FileResource(this.agent);
  readonly geographies = new GeographyResource(this.agent);
  readonly mobileApps = new MobileAppResource(this.agent);
  readonly mobileAppRelease = new MobileAppReleaseResource(this.agent);
  readonly organizations = new OrganizationResource(this.agent);
  readonly reports = new ReportResource(this.agent);
  readonly superAdmins = new SuperAdminResource(this.agent);
  readonly upload = new UploadResource(this.agent);
  readonly workOs = new WorkOsResource(this.agent);
  readonly samplePoints = new SamplePointsResource(this.agent);
  /**
   * Besides list, this resource imports flags and enables or disables one flag by a patch below
   * its id.
   */
  readonly featureFlags = new FeatureFlagResource(this.agent);
  /**
   * Has copy and getModels, a POST and a GET on the same path, in place of the usual calls.
   */
  readonly dataMigration = new DataMigrationResource(this.agent);
}
