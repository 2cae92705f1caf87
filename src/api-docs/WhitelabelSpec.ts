/*
 * Builds the OpenAPI description of the release and mobile app endpoints when the module loads.
 * Field schemas are defined once and then adapted by small wrappers: the same release fields serve
 * the create body, the update body and the answer, and differ in whether null is allowed. The
 * answers refer to their schemas by name, and those names are resolved by the components of the
 * document exported at the end. The store and web statuses are assembled there from shared groups
 * of fields, so these have to be defined first.
 */
import { buildDocument } from './buildDocument';
import type { ApiDocument, Properties, Schema } from './documentTypes';
import {
  arrayOf,
  boolean,
  closedObject,
  described,
  emptyReply,
  integer,
  jsonBody,
  nullable,
  number,
  object,
  oneOf,
  pathParameter,
  query,
  reply,
  schemaNamed,
  string,
  uuid,
} from './schemaParts';
import {
  errorExample,
  errorProperties,
  errorReply,
  limitParameter,
  orderParameters,
  pageOf,
  parametersNamed,
  searchParameter,
  serversAt,
  skipParameter,
} from './sharedParts';

/**
 * The base for three shapes: the update body uses these fields as they are, the create body passes
 * them through notNull or nullable, and ReleaseResponse reuses four of them. A changed description
 * therefore shows up in several places. The answer gives releaseTs its own wording, so that one
 * has to be edited separately.
 */
const releaseFields = {
  major: described(integer, 'Major version'),
  minor: described(integer, 'Minor version'),
  patch: described(integer, 'Patch version'),
  releaseNotes: described(string, 'A link to the release notes in Notion'),
  releaseTs: described(number, 'When the release went live, in Unix seconds'),
};

/**
 * Copies the schema and then sets nullable, in that order, so false wins even if the schema passed
 * in allowed null. For { type: 'integer', nullable: true } the result is { type: 'integer',
 * nullable: false }. The argument stays unchanged, which matters because releaseFields is shared
 * with the update body and the answer.
 */
const notNull = (schema: Schema): Schema => ({ ...schema, nullable: false });

/**
 * Each operation on a single release declares its own id parameter because the meaning differs:
 * reading accepts the word "latest" in place of an identifier, while update and delete describe an
 * identifier only. For the same reason id is a plain string and not a UUID. On create, patch is
 * the one field that may be null. Delete answers 204, a status that carries no body, hence
 * emptyReply. Create answers 200, so a client should not wait for 201.
 */
const releases: ApiDocument['paths'] = {
  '/release/{id}': {
    get: {
      operationId: 'GET-release',
      summary: 'Get a release',
      parameters: [
        pathParameter(
          'id',
          string,
          'The identifier of the release, or "latest" for the latest release',
        ),
      ],
      responses: { 200: reply(schemaNamed('ReleaseResponse'), 'Success'), default: errorReply },
      'x-internal': true,
    },
    patch: {
      operationId: 'PATCH-release',
      summary: 'Patch a release',
      parameters: [pathParameter('id', string, 'The identifier of the release to update')],
      requestBody: jsonBody(closedObject(releaseFields)),
      responses: { 200: reply(schemaNamed('ReleaseResponse'), 'Success'), default: errorReply },
      'x-internal': true,
    },
    delete: {
      operationId: 'DELETE-release',
      summary: 'Delete a release',
      parameters: [pathParameter('id', string, 'The identifier of the release to delete')],
      responses: { 204: emptyReply('Success'), default: errorReply },
      'x-internal': true,
    },
  },
  '/release': {
    post: {
      operationId: 'POST-release',
      summary: 'Create a release',
      requestBody: jsonBody(
        closedObject({
          major: notNull(releaseFields.major),
          minor: notNull(releaseFields.minor),
          patch: nullable(releaseFields.patch),
          releaseNotes: notNull(releaseFields.releaseNotes),
          releaseTs: notNull(releaseFields.releaseTs),
        }),
      ),
      responses: { 200: reply(schemaNamed('ReleaseResponse'), 'Success'), default: errorReply },
      'x-internal': true,
    },
    get: {
      operationId: 'LIST-release',
      summary: 'List releases',
      parameters: parametersNamed('Limit', 'Skip', 'OrderBy', 'OrderDirection'),
      responses: {
        200: reply(pageOf(schemaNamed('ReleaseResponse')), 'Success'),
        default: errorReply,
      },
      'x-internal': true,
    },
  },
};

/**
 * The list takes View on top of the paging and ordering parameters. All five names have to exist
 * under components.parameters of this document, which defines its own set. The organization filter
 * is written in place because no other operation here uses it.
 */
const mobileApps: ApiDocument['paths'] = {
  '/mobileApps': {
    get: {
      operationId: 'LIST-mobileApp',
      summary: 'List mobile apps',
      parameters: [
        ...parametersNamed('Limit', 'Skip', 'OrderBy', 'OrderDirection', 'View'),
        query('organizationId', uuid),
      ],
      responses: {
        200: reply(pageOf(schemaNamed('MobileAppResponse')), 'Success'),
        default: errorReply,
      },
      'x-internal': true,
    },
  },
  '/mobileApps/{id}': {
    get: {
      operationId: 'GET-mobileApp',
      summary: 'Get a mobile app by its id',
      parameters: [pathParameter('id', string, 'The identifier of the app')],
      responses: { 200: reply(schemaNamed('MobileAppResponse'), 'Success'), default: errorReply },
      'x-internal': true,
    },
  },
};

/**
 * Required and nullable are separate rules here. The iconUrl field is both, so its key has to be
 * present although its value may be null. Six of the 17 fields are not required and may be missing
 * altogether: clientId, riderWebCustomUrl, isDisabled and the three statuses. A new field is
 * optional until its name is added to the list at the end. The constant is placed in the
 * components by shorthand, so its name is also the name that the operations refer to.
 */
const MobileAppResponse: Schema = {
  title: 'MobileAppResponse',
  ...object(
    {
      id: described(string, "The app record's identifier"),
      createdAt: described(number, 'When the record was created, in Unix seconds'),
      name: described(string, "The app's name"),
      iconUrl: described(nullable(string), "The address of the app's icon"),
      iosAppStoreId: described(nullable(string), "The app's identifier in the App Store"),
      iosBundleId: described(nullable(string), 'The iOS bundle identifier'),
      androidBundleId: described(nullable(string), 'The Android application identifier'),
      firebaseDatabaseUrl: described(string, "The address of the app's database"),
      deepLinkDomain: described(nullable(string), "The domain of the app's deep links"),
      clientId: string,
      riderWebCustomUrl: described(nullable(string), 'A custom address of the rider web app'),
      linkedOrganizations: described(
        arrayOf(object({ id: string, name: string }, ['id', 'name'])),
        'The organizations linked to the app',
      ),
      organizationForTermsId: described(nullable(string), 'The organization for terms'),
      isDisabled: boolean,
      appStoreStatus: schemaNamed('AppStoreStatus'),
      playStoreStatus: schemaNamed('PlayStoreStatus'),
      webStatus: schemaNamed('WebStatus'),
    },
    [
      'id',
      'createdAt',
      'name',
      'iconUrl',
      'iosAppStoreId',
      'iosBundleId',
      'androidBundleId',
      'firebaseDatabaseUrl',
      'deepLinkDomain',
      'linkedOrganizations',
      'organizationForTermsId',
    ],
  ),
};

/**
 * Allows null for each of the three version numbers, although create refuses it for major and
 * minor, so a reader of the answer has to handle null in all of them. No required names are
 * passed.
 */
const ReleaseResponse: Schema = {
  title: 'ReleaseResponse',
  ...object({
    id: described(string, "The release's identifier"),
    createdAt: described(number, 'When the release record was created, in Unix seconds'),
    updatedAt: described(number, 'When the release record was last updated, in Unix seconds'),
    major: nullable(releaseFields.major),
    minor: nullable(releaseFields.minor),
    patch: nullable(releaseFields.patch),
    releaseNotes: releaseFields.releaseNotes,
    releaseTs: described(number, 'When this version went live, in Unix seconds'),
  }),
};

/**
 * Spread into the App Store, Play Store and web statuses, so a change here alters all three.
 */
const statusTimes: Properties = {
  createdAt: described(number, 'When the status was created, in Unix seconds'),
  updatedAt: described(number, 'When the status was last updated, in Unix seconds'),
};

/**
 * Each number may be null independently of the others; the schema does not demand that all three
 * are set or empty together. The web status has these version fields but none of the release ones.
 */
const liveVersion: Properties = {
  liveMajorVersion: described(nullable(integer), 'Major version of the app that is live'),
  liveMinorVersion: described(nullable(integer), 'Minor version of the app that is live'),
  livePatchVersion: described(nullable(integer), 'Patch version of the app that is live'),
};

/**
 * Builds the schema for one store. The releaseVersion schema is applied to the major, minor and
 * patch number alike, so they are either all nullable or all not: the App Store passes integer,
 * the Play Store nullable(integer). The nullable wrapper encloses the whole object, so an app's
 * status can itself be null, apart from any null inside it.
 */
const storeStatus = (title: string, releaseVersion: Schema): Schema => ({
  title,
  ...nullable(
    object({
      id: described(string, "The store status's identifier"),
      mobileAppId: described(string, "The mobile app's identifier"),
      ...statusTimes,
      ...liveVersion,
      releaseMajorVersion: described(releaseVersion, 'Major version of the app that is released'),
      releaseMinorVersion: described(releaseVersion, 'Minor version of the app that is released'),
      releasePatchVersion: described(releaseVersion, 'Patch version of the app that is released'),
      releaseStatus: described(string, 'Status of the released app'),
    }),
  ),
});

/**
 * The Error schema is put together here: metadata comes after the spread of errorProperties, so
 * this definition wins over one of the same name there, and name is the only required field. The
 * orderParameters spread has to supply OrderBy and OrderDirection, which both lists ask for by
 * name. View accepts a single value, ActionNeeded, and may be left out.
 */
export const WhitelabelSpec = buildDocument({
  openapi: '3.0.3',
  info: { title: 'Yarvo Whitelabel API', description: '', version: '' },
  servers: serversAt('/v1/whitelabel'),
  paths: { ...releases, ...mobileApps },
  components: {
    schemas: {
      Error: {
        title: 'Error',
        required: ['name'],
        type: 'object',
        properties: { ...errorProperties, metadata: object({}) },
        example: errorExample,
      },
      MobileAppResponse,
      ReleaseResponse,
      AppStoreStatus: storeStatus('AppStoreStatus', integer),
      PlayStoreStatus: storeStatus('PlayStoreStatus', nullable(integer)),
      WebStatus: {
        title: 'WebStatus',
        ...nullable(object({ ...statusTimes, ...liveVersion })),
      },
    },
    parameters: {
      Search: searchParameter,
      Limit: limitParameter,
      Skip: skipParameter,
      ...orderParameters,
      View: query('view', oneOf('ActionNeeded'), {
        description: 'Apply a predefined filter to the list',
        required: false,
      }),
    },
  },
});
