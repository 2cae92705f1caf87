/*
 * Draws a line again only when its props differ in content.
 */
import { memo } from 'react';
import { compareStructural } from 'mobx';
import { MapViewPolyline } from '@/device/map/MapViewPolyline';

export const Polyline = memo(MapViewPolyline, compareStructural);
