/** Runs ahead what the home screen is made of. Each module would otherwise run when it is first drawn. */
export function preloadHome(): void {
  require('@/screens/home/HomeRootView');
  require('@/screens/home/HomeScreen');
  require('@/screens/home/SharedMap');
  require('@/screens/home/planner/HomeTripPlannerCard');
  require('@/map/Map');
  require('@/device/map/MapView');
  require('@gorhom/bottom-sheet');
}
