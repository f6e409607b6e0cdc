/*
 * Holds the colours of the dark map as a list of style rules. The first three name no feature and
 * so set the ground for the whole map; the others recolour single features, as water with
 * '#17263c' in place of '#242f3e'.
 */
import type { MapStyleRule } from '#/platform/ui/map/types';

/**
 * Without a feature type the key is left out altogether, as spreading undefined adds nothing.
 */
const rule = (elementType: string, color: string, featureType?: string): MapStyleRule => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
});

/** The light theme takes the map as it comes. */
export const mapVariant = {
  dark: [
    rule('geometry', '#242f3e'),
    rule('labels.text.fill', '#746855'),
    rule('labels.text.stroke', '#242f3e'),
    rule('labels.text.fill', '#d59563', 'administrative.locality'),
    rule('labels.text.fill', '#d59563', 'poi'),
    rule('geometry', '#263c3f', 'poi.park'),
    rule('labels.text.fill', '#6b9a76', 'poi.park'),
    rule('geometry', '#38414e', 'road'),
    rule('geometry.stroke', '#212a37', 'road'),
    rule('labels.text.fill', '#9ca5b3', 'road'),
    rule('geometry', '#746855', 'road.highway'),
    rule('geometry.stroke', '#1f2835', 'road.highway'),
    rule('labels.text.fill', '#f3d19c', 'road.highway'),
    rule('geometry', '#2f3948', 'transit'),
    rule('labels.text.fill', '#d59563', 'transit.station'),
    rule('geometry', '#17263c', 'water'),
    rule('labels.text.fill', '#515c6d', 'water'),
    rule('labels.text.stroke', '#17263c', 'water'),
  ],
};
