import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import {
  type RequestTimeConstraints,
  TimeConstraintType,
} from '@/domain-logic/slots/timeConstraints';

/** When a request's stops can be scheduled. Undefined for constraints of an unknown type. */
export class RequestConstraintUtils {
  static getEarliestSchedulablePickupTs(constraints: RequestTimeConstraints): number | undefined {
    if (constraints.type === RequestIntentType.LeaveAt) return constraints.pickupConstraint.min;
    if (constraints.type !== RequestIntentType.ArriveBy) return undefined;

    const { pickupConstraint, dropoffConstraint } = constraints;
    if (pickupConstraint.type === TimeConstraintType.Absolute) return pickupConstraint.min;
    if (pickupConstraint.type !== TimeConstraintType.Relative) return undefined;
    return dropoffConstraint.min - pickupConstraint.maxOffset;
  }

  static getLatestSchedulablePickupTs(
    constraints: RequestTimeConstraints,
    travelDuration: number,
  ): number | undefined {
    if (constraints.type === RequestIntentType.LeaveAt) return constraints.pickupConstraint.max;
    if (constraints.type !== RequestIntentType.ArriveBy) return undefined;

    const { pickupConstraint, dropoffConstraint } = constraints;
    if (pickupConstraint.type === TimeConstraintType.Absolute) return pickupConstraint.max;
    if (pickupConstraint.type !== TimeConstraintType.Relative) return undefined;
    return dropoffConstraint.max - travelDuration;
  }

  /** A known pickup time counts even when it is earlier than the pickup window. */
  static getEarliestSchedulableDropoffTs(
    constraints: RequestTimeConstraints,
    travelDuration: number,
    pickupTs?: number | null,
  ): number | undefined {
    if (constraints.type === RequestIntentType.LeaveAt) {
      return (pickupTs ?? constraints.pickupConstraint.min) + travelDuration;
    }
    if (constraints.type !== RequestIntentType.ArriveBy) return undefined;
    return constraints.dropoffConstraint.min;
  }

  /** A known pickup time counts only when it is later than the pickup window. */
  static getLatestSchedulableDropoffTs(
    constraints: RequestTimeConstraints,
    pickupTs?: number | null,
  ): number | undefined {
    if (constraints.type === RequestIntentType.LeaveAt) {
      const latestPickupTs = Math.max(pickupTs ?? 0, constraints.pickupConstraint.max);
      return latestPickupTs + constraints.dropoffConstraint.maxOffset;
    }
    if (constraints.type !== RequestIntentType.ArriveBy) return undefined;
    return constraints.dropoffConstraint.max;
  }

  static getDesiredPickupTs(constraints: RequestTimeConstraints, travelDuration: number): number {
    const { type, pickupConstraint, dropoffConstraint } = constraints;
    if (type === RequestIntentType.LeaveAt) return pickupConstraint.desired;
    if (pickupConstraint.type === TimeConstraintType.Absolute) return pickupConstraint.desired;
    return dropoffConstraint.desired - travelDuration;
  }
}
