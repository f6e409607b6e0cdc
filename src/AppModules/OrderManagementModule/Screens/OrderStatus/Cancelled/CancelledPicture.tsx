/*
 * Builds a small SVG picture from the theme's colours and draws it at the size the shared order
 * status styles give. The markup is a plain string made anew on each render, so a change of
 * palette shows at once.
 */
import { View } from 'react-native';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';
import { useOrderStatusStyles } from '../../../Styles/OrderStatusStyles';

/** A bag of food that stays where it is. */
const bagLeftBehind = ({ primaryColor, white, textGrey }: Palette) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 242 98">
<ellipse cx="121" cy="90" rx="96" ry="6" fill="${textGrey}" opacity=".16"/>
<g fill="none" stroke="${textGrey}" stroke-width="3" stroke-linecap="round" opacity=".45">
<path d="M18 50h34M8 64h30M26 78h22M190 50h34M204 64h30M194 78h22"/></g>
<path d="M105 28v-8a16 16 0 0 1 32 0v8" fill="none" stroke="${textGrey}" stroke-width="4"/>
<path d="M82 28h78l6 61H76z" fill="${white}"/>
<path d="M82 28h78l6 61H76z" fill="${primaryColor}" opacity=".16"/>
<path d="M82 28h78l1.200 12H80.800z" fill="${primaryColor}" opacity=".3"/>
<path d="M104 56h34M110 66h22" stroke="${textGrey}" stroke-width="4" stroke-linecap="round" opacity=".6"/>
<circle cx="162" cy="72" r="19" fill="${primaryColor}" stroke="${white}" stroke-width="3"/>
<path d="M155 65l14 14M169 65l-14 14" stroke="#fff" stroke-width="4.500" stroke-linecap="round"/></svg>`;

export function CancelledPicture() {
  const { refundImage } = useOrderStatusStyles();
  // The box and the vector take their size from the same style, so they can't drift apart. The
  // drawing is 242 by 98 units: at a width of 121 it fills a height of 49, and by SVG's default
  // another ratio leaves margins instead of stretching it.
  const { width, height } = refundImage;
  return (
    <View style={refundImage}>
      <Vector svg={bagLeftBehind(useColors())} width={width} height={height} />
    </View>
  );
}
