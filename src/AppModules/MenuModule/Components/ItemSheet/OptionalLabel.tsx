import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../MenuViewIds';
import { GroupTitle, type GroupTitleProps, useGroupTitleStyle } from './GroupTitle';

/** The title of an add-on group that may stay empty. */
export function OptionalLabel(props: Omit<GroupTitleProps, 'children' | 'bandColor'>) {
  const styles = useGroupTitleStyle();
  const { OPTIONAL } = useTexts();
  return (
    <GroupTitle {...props}>
      <K3VText screenName={props.screenName} id={VIEW_ID.REQUIRED_TEXT} style={styles.badgeText}>
        {OPTIONAL}
      </K3VText>
    </GroupTitle>
  );
}
