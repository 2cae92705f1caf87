/*
 * Builds the role for money matters on the AdminOperatorRole base: promos, fare passes, tickets,
 * charges, payment methods and connected accounts, with view entries for the users, services,
 * requests, reviews and tips around them. AdministratorRole spreads it whole, so an entry added
 * here reaches that role too.
 */
import { ChargePermissionSet } from '@/access-control/permissionSets/ChargePermissionSet';
import { ConnectedAccountPermissionSet } from '@/access-control/permissionSets/ConnectedAccountPermissionSet';
import { DriverUserPermissionSet } from '@/access-control/permissionSets/DriverUserPermissionSet';
import { FarePassPermissionSet } from '@/access-control/permissionSets/FarePassPermissionSet';
import { PaymentMethodPermissionSet } from '@/access-control/permissionSets/PaymentMethodPermissionSet';
import { PromoPermissionSet } from '@/access-control/permissionSets/PromoPermissionSet';
import { RequestPermissionSet } from '@/access-control/permissionSets/RequestPermissionSet';
import { ReviewPermissionSet } from '@/access-control/permissionSets/ReviewPermissionSet';
import { RiderPermissionSet } from '@/access-control/permissionSets/riderPermissionSets';
import { RiderUserPermissionSet } from '@/access-control/permissionSets/RiderUserPermissionSet';
import { ServicePermissionSet } from '@/access-control/permissionSets/ServicePermissionSet';
import { TicketPermissionSet } from '@/access-control/permissionSets/TicketPermissionSet';
import { TipPermissionSet } from '@/access-control/permissionSets/TipPermissionSet';
import { AdminOperatorRole } from './AdminOperatorRole';
import type { RBACRole } from './RBACRole';

/**
 * The 10 base entries and 30 own ones make 40, without repeats. The role is not a superset of
 * BookingAgentRole: it adds rights such as ChargePermissionSet.Refund, PromoPermissionSet.Write
 * and ConnectedAccountPermissionSet.Delete, but it can only view rider users and has no
 * RequestPermissionSet.Write. Since it spreads only the base, a right added for booking agents
 * does not arrive here by itself.
 */
export const FinanceManagerRole: RBACRole = [
  ...AdminOperatorRole,
  RiderPermissionSet.Rider,
  RiderUserPermissionSet.View,
  DriverUserPermissionSet.View,
  DriverUserPermissionSet.Export,
  ServicePermissionSet.View,
  PromoPermissionSet.View,
  PromoPermissionSet.Write,
  PromoPermissionSet.Export,
  PromoPermissionSet.ApplyToUser,
  FarePassPermissionSet.View,
  FarePassPermissionSet.Write,
  FarePassPermissionSet.NewAllocation,
  FarePassPermissionSet.EditAllocation,
  FarePassPermissionSet.ImportAllocations,
  FarePassPermissionSet.ExportAllocations,
  TicketPermissionSet.ViewInstance,
  TicketPermissionSet.WriteInstance,
  RequestPermissionSet.View,
  RequestPermissionSet.ViewDiscounts,
  ReviewPermissionSet.View,
  TipPermissionSet.View,
  ChargePermissionSet.View,
  ChargePermissionSet.Refund,
  PaymentMethodPermissionSet.View,
  PaymentMethodPermissionSet.Export,
  PaymentMethodPermissionSet.CollectDirectly,
  PaymentMethodPermissionSet.InitiatePhoneCollection,
  PaymentMethodPermissionSet.Delete,
  ConnectedAccountPermissionSet.View,
  ConnectedAccountPermissionSet.Delete,
];
