/** A zone in which the place that is being edited may lie. */
export interface ValidArea {
  areaId: string;
  serviceId: string;
}
