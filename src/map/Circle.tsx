import { compareStructural } from 'mobx';
import { memo } from 'react';
import { MapViewCircle } from '@/device/map/MapViewCircle';

export const Circle = memo(MapViewCircle, compareStructural);
