/*
 * Shows one map marker that glides between coordinates while React renders nothing on the way. One
 * Glide, made at the first render, holds the marker's position for the life of the component. A
 * changed latitude or longitude starts it again, and the positions it reports go straight to the
 * marker through the ref.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import type { MapViewMarkerProps, MarkerHandle } from '@/device/map/MapView.types';
import { MapViewMarker } from '@/device/map/MapViewMarker';
import type { Point } from '@/domain/records/Geometry';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { geoJsonToCoords } from './coordinates';
import { Glide } from './Glide';
import type { MarkerTypes } from './MarkerTypes';
import { RequestPolylineStore } from './RequestPolylineStore';

interface Props extends Pick<MapViewMarkerProps, 'anchor' | 'centerOffset' | 'rotation'> {
  name: MarkerTypes;
  coordinate: Point;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  /** Called when the marker has reached its coordinate, or leaves for the next one before that. */
  onAnimationEnd?: () => void;
  children?: ReactNode;
}

/** Glides to each new coordinate. A frame moves the marker alone and draws nothing anew. */
export const ImageMarkerAnimated = ({
  name,
  coordinate,
  image,
  imageStyle,
  onAnimationEnd,
  children = image && <Image source={image} style={imageStyle} />,
  ...marker
}: Props) => {
  const handle = useRef<MarkerHandle>(null);
  // The lazy initialiser runs once, so later coordinates reach this Glide only through start.
  const [glide] = useState(() => new Glide(geoJsonToCoords(coordinate)));
  const [longitude, latitude] = coordinate.coordinates;

  const start = useEffectEvent(() =>
    glide.start(
      { latitude, longitude },
      RequestPolylineStore.VEHICLE_LOCATION_UPDATE_INTERVAL_MS,
      (position) => handle.current?.moveTo(position),
      onAnimationEnd,
    ),
  );
  // The list holds the two numbers and not the Point, so a new object with equal values starts
  // nothing.
  useEffect(() => start(), [latitude, longitude]);
  useEffect(() => () => glide.stop(), [glide]);

  // A render in mid-glide passes the position that the Glide holds. With the target coordinate,
  // the marker would jump ahead.
  return (
    <MapViewMarker
      key={name}
      ref={handle}
      testID={name}
      flat
      tracksViewChanges={false}
      {...marker}
      coordinate={glide.position}
    >
      {children}
    </MapViewMarker>
  );
};
