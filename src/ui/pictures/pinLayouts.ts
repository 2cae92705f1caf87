// How bitmap pins lie on the map: sizes and offsets in points, anchors as shares of the picture.

export const pinImageStyle = { width: 20, height: 20 };
/** The middle of the bottom edge sits on the point. */
export const pinImageAnchor = { x: 0.5, y: 1 };
export const pinImageCenterOffset = { x: 0, y: -19 };

export const circlePinImageStyle = { width: 20, height: 20 };
/** The centre sits on the point. */
export const circlePinAnchor = { x: 0.5, y: 0.5 };
export const circlePinCenterOffset = { x: 0, y: -6 };
