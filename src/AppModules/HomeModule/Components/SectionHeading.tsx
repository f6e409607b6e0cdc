/*
 * Draws a section's title and, if the caller passes viewAll, a pressable link at the other end of
 * the line. The title is marked as a level two heading for screen readers. The link's colour, ids
 * and action come from the caller, while its wording is the same everywhere.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useHomeStyle } from './homeStyle';

interface SectionHeadingProps {
  readonly screenName: string;
  readonly id: string;
  readonly title: string;
  /** The way to the whole, where the section shows a part. */
  readonly viewAll?: {
    /**
     * Without it the pressable gets neither id nor screenName; the text inside is still filed
     * under textId.
     */
    readonly id?: string;
    readonly textId: string;
    readonly color: string;
    readonly onPress: () => void;
  };
}

/**
 * Serves both as the link's line height and as the size from which slopAround works out the extra
 * touch area, so the two must change together.
 */
const LINE_HEIGHT = 24;

/** Above a section of a takeaway's home. */
export function SectionHeading({ screenName, id, title, viewAll }: SectionHeadingProps) {
  const styles = useHomeStyle();
  // Shown alone on screen, but joined with the title in the spoken label, so that the links of
  // several sections can be told apart by ear.
  const { VIEW_ALL } = useTexts();
  return (
    <View style={styles.titleRow}>
      <K3VText screenName={screenName} id={id} role="heading" aria-level={2} style={styles.title}>
        {title}
      </K3VText>
      {viewAll && (
        <K3VTouchableOpacity
          {...(viewAll.id && { screenName, id: viewAll.id })}
          aria-label={`${VIEW_ALL}, ${title}`}
          hitSlop={slopAround(LINE_HEIGHT)}
          onPress={viewAll.onPress}
        >
          <K3VText
            screenName={screenName}
            id={viewAll.textId}
            style={[typography('BOLD', 14, LINE_HEIGHT), { color: viewAll.color }]}
          >
            {VIEW_ALL}
          </K3VText>
        </K3VTouchableOpacity>
      )}
    </View>
  );
}
