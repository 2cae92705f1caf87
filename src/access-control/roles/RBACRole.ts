/** What a role is made of: ids of permission sets, and single permissions. Order and repeats are part of the data. */
export type RBACRole = readonly string[];
