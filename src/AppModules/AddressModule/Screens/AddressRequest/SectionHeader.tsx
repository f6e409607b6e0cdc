/*
 * Draws a grey bar with a section's title, which assistive technology meets as a heading; the
 * screen name goes to both the bar and the text.
 */
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../AddressViewConstants';

interface SectionHeaderProps {
  readonly screenName: string;
  readonly sectionName: string;
}

/**
 * Both ids are fixed, so headers differ in them only through screenName.
 */
export function SectionHeader({ screenName, sectionName }: SectionHeaderProps) {
  const styles = useStyles();
  return (
    <K3VView screenName={screenName} webID="add_address_section_header" style={styles.bar}>
      <K3VText
        role="heading"
        screenName={screenName}
        id={VIEW_ID.SAVED_ADDRESS_TEXT}
        style={styles.title}
      >
        {sectionName}
      </K3VText>
    </K3VView>
  );
}

/**
 * The capitals come from the style, so sectionName can be passed as it is in the texts.
 */
const useStyles = makeStyles((colors) => ({
  bar: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: colors.grey },
  title: { ...typography('BOLD', 13), color: colors.textMain, textTransform: 'uppercase' },
}));
