/*
 * Provides one set for reading ticket instances and one for writing them.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const TicketPermissionSet = {
  ViewInstance: 'ticket_view_instance',
  WriteInstance: 'ticket_write_instance',
} as const;
/**
 * Indexing the constant's type by its own keys yields its values, here the two id strings.
 */
export type TicketPermissionSet = (typeof TicketPermissionSet)[keyof typeof TicketPermissionSet];

/**
 * `ticket_write_instance` does not contain the read permission, so a role that does both lists
 * both sets.
 */
export const ticketPermissionSetGrouping: PermissionSetGrouping<TicketPermissionSet> = {
  key: PermissionSetGroupingKey.Ticket,
  active: lookupTable({
    [TicketPermissionSet.ViewInstance]: [PermissionType.GET_ANY_TICKET_INSTANCE],
    [TicketPermissionSet.WriteInstance]: [PermissionType.WRITE_ANY_TICKET_INSTANCE],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
