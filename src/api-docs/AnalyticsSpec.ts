import { dashboardPaths, reportJobPaths, reportJobSchemas } from './analytics/reportJobs';
import type { ApiDocument } from './documentTypes';
import { errorSchema, securitySchemes, serversAt, standardParameters } from './sharedParts';

export const AnalyticsSpec: ApiDocument = {
  openapi: '3.0.3',
  info: {
    version: 'v1',
    title: 'Yarvo Analytics API',
    description: 'The endpoints that the Sorvil product uses for metrics and reporting.',
  },
  servers: serversAt('/v1'),
  paths: { ...reportJobPaths, ...dashboardPaths },
  components: {
    schemas: { ...reportJobSchemas, Error: errorSchema },
    parameters: standardParameters,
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
};
