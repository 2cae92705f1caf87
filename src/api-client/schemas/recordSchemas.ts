/*
 * Holds query limits and strict yup schemas for list queries and for the fields stored records
 * share.
 */
import { array, mixed, number, object, string } from 'yup';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';

/**
 * An exported figure only: the list schema below checks that `limit` is a number, not that it
 * stays under this.
 */
export const API_QUERY_MAX_ROW_LIMIT = 20000;
export const API_QUERY_MAX_ROW_OFFSET = 50000;
export const MAX_DRIVER_SLOT_LIMIT = 100;

/**
 * Matches the enumeration's values exactly: `ASC` passes and `asc` fails. A missing value passes
 * too, so the order stays optional.
 */
export const OrderDirectionSchema = mixed<OrderDirection>().oneOf(Object.values(OrderDirection));

/** What every list call understands in its query. */
export const IListModelQueryParamValuesSchema = object({
  limit: number(),
  skip: number().min(0),
  fromCreatedAt: number(),
  toCreatedAt: number(),
  orderBy: string(),
  orderDirection: OrderDirectionSchema,
  ids: array(string().required()),
}).strict();

/** What every stored record has. */
export const IModelJsonValuesSchema = object({
  id: string().required(),
  createdAt: number().required(),
  updatedAt: number().required(),
  deletedAt: number(),
}).strict();
