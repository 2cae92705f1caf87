import { useEffect } from 'react';
import { MapServiceAreas } from '@/map/MapServiceAreas';
import { MapStore } from '@/map/MapStore';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';

/** The zones in which the organisation drives. */
export const HomeMap = () => {
  useEffect(() => MapStore.setShowUserLocation(true), []);

  return (
    <ErrorBoundary>
      <MapServiceAreas hideStops />
    </ErrorBoundary>
  );
};
