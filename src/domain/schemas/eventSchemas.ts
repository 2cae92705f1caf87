import { mixed, number, object, string } from 'yup';
import { EventAuthorType } from '@/domain/enumerations/EventAuthorType';
import { EventSource } from '@/domain/enumerations/EventSource';
import type { EventAuthor, RiderEventSource } from '@/domain/records/EventAuthor';
import { isRiderSource } from '@/domain/rules/eventAuthors';

export const RiderEventSourceSchema = mixed<RiderEventSource>()
  .oneOf(Object.values(EventSource).filter(isRiderSource))
  .required();

export const RiderAuthorSchema = object({
  type: authorType(EventAuthorType.Rider),
  userId: requiredText('The id of the rider that triggered the event'),
  source: RiderEventSourceSchema.optional(),
}).strict();

export const DriverAuthorSchema = object({
  type: authorType(EventAuthorType.Driver),
  userId: requiredText('The id of the driver that triggered the event'),
}).strict();

export const AdminAuthorSchema = object({
  type: authorType(EventAuthorType.Admin),
  userId: requiredText('The id of the admin that triggered the event'),
}).strict();

export const EngineAuthorSchema = object({ type: authorType(EventAuthorType.Engine) }).strict();

export const FlowAuthorSchema = object({
  type: authorType(EventAuthorType.Flow),
  workflowRunId: requiredText('The id of the workflow that triggered the event'),
}).strict();

export const UnknownUserAuthorSchema = object({
  type: authorType(EventAuthorType.UnknownUser),
  userId: requiredText('The id of the user that triggered the event'),
}).strict();

const authorSchemas = [
  RiderAuthorSchema,
  DriverAuthorSchema,
  AdminAuthorSchema,
  EngineAuthorSchema,
  FlowAuthorSchema,
  UnknownUserAuthorSchema,
];

export const EventAuthorSchema = mixed<EventAuthor>()
  .test({
    name: 'eventAuthor',
    message: '${path} must be a rider, driver, admin, engine, flow or unknown user',
    skipAbsent: true,
    test: (author) => authorSchemas.some((schema) => schema.isValidSync(author)),
  })
  .required();

export const OrganizationEventSchema = object({
  objectId: requiredText('The id of the object that the event is about'),
  type: requiredText('What happened, such as riderCreated'),
  organizationId: requiredText('The id of the organization that the event is associated with'),
  author: EventAuthorSchema.notRequired().meta({ description: 'The author of the event' }),
  occurredAt: number().required().meta({ description: 'The time the event occurred' }),
  publishedAt: number().required().meta({ description: 'The time the event was published' }),
}).strict();

function requiredText(description: string) {
  return string().required().meta({ description });
}

function authorType<Type extends EventAuthorType>(type: Type) {
  return mixed<Type>().oneOf([type]).required();
}
