/*
 * Assembles the OpenAPI document of the analytics API from parts defined under `analytics/`. Each
 * area brings its paths, and most bring their schemas; here they are merged and given the names by
 * which references find them. Servers, errors and parameters come from the parts shared between
 * the documents.
 */
import { buildDocument } from './buildDocument';
import { exportPaths } from './analytics/exports';
import { dataRetentionExport, driverReportExport, ntdExport } from './analytics/exportRows';
import {
  callCentreMetrics,
  fleetMetrics,
  metricsPaths,
  riderMetrics,
  serviceMetrics,
} from './analytics/metrics';
import { dashboardPaths, reportJobPaths, reportJobSchemas } from './analytics/reportJobs';
import { reportTemplatePaths, reportTemplateSchemas } from './analytics/reportTemplates';
import { ridershipExport } from './analytics/ridershipExport';
import { service } from './analytics/service';
import {
  errorSchema,
  limitHighParameter,
  securitySchemes,
  serversAt,
  skipParameter,
  standardParameters,
} from './sharedParts';

/**
 * Picked out one by one because the parameters below are listed by name beside the `LimitHigh` and
 * `SkipHigh` variants.
 */
const { Limit, Skip, FromCreatedAt, ToCreatedAt, OrderBy, OrderDirection } = standardParameters;

/**
 * Paths are merged by spreading, so if two groups used the same path, the later group's entry
 * would replace the earlier one whole, methods included. Among the schemas, `Error` comes after
 * the spreads and therefore wins over a schema of that name in them. The names given to schemas
 * and parameters are what `$ref` strings use, so renaming one means changing its references too.
 */
export const AnalyticsSpec = buildDocument({
  openapi: '3.0.3',
  info: {
    version: 'v1',
    title: 'Yarvo Analytics API',
    description: 'The endpoints that the Sorvil product uses for metrics and reporting.',
  },
  servers: serversAt('/v1'),
  paths: {
    ...exportPaths,
    ...reportTemplatePaths,
    ...metricsPaths,
    ...reportJobPaths,
    ...dashboardPaths,
  },
  components: {
    schemas: {
      FleetMetricsResponse: fleetMetrics,
      CallCentreMetricsResponse: callCentreMetrics,
      Service: service,
      ServiceMetricsResponse: serviceMetrics,
      RiderMetricsResponse: riderMetrics,
      DriverReportExport: driverReportExport,
      DataRetentionExport: dataRetentionExport,
      NTDExport: ntdExport,
      RidershipExport: ridershipExport,
      ...reportJobSchemas,
      ...reportTemplateSchemas,
      Error: errorSchema,
    },
    parameters: {
      LimitHigh: limitHighParameter,
      SkipHigh: skipParameter,
      Limit,
      Skip,
      FromCreatedAt,
      ToCreatedAt,
      OrderBy,
      OrderDirection,
    },
    securitySchemes,
  },
  tags: [
    { name: 'Dashboard' },
    { name: 'Exports', description: 'Endpoints that generate downloadable content\n' },
    {
      name: 'Metrics',
      description: 'Endpoints that generate metrics for rendering in the browser\n',
    },
  ],
});
