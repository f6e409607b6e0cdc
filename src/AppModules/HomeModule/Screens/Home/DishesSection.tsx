/*
 * Shows the recommended dishes that can be ordered now, in a card under a heading. The list in the
 * store has three states: not there yet, empty, or filled. They lead to a loader or nothing, to
 * nothing, and to the card.
 */
import { View } from 'react-native';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { OurRecommendationLoader } from '../../Components/HomeLoaders';
import { useHomeStyle } from '../../Components/homeStyle';
import {
  OurRecommendations,
  type OurRecommendationsProps,
} from '../../Components/OurRecommendations';
import { SectionHeading } from '../../Components/SectionHeading';
import { useAreDishesComing } from '../../Components/useAreDishesComing';
import { selectFilteredRecommendation } from '../../HomeSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

/**
 * All that a caller may set; the dishes, the basket's items and the screen name are supplied here.
 */
type DishesSectionProps = Pick<OurRecommendationsProps, 'currency' | 'onOpen'>;

/** What sells well here. */
export function DishesSection(list: DishesSectionProps) {
  const styles = useHomeStyle();
  const texts = useTexts();
  const dishes = useAppSelector(selectFilteredRecommendation);
  const areComing = useAreDishesComing();
  const cartItems = useAppSelector(selectCartItems);
  // No list yet: the loader turns only while dishes are still expected, so it doesn't stay for
  // good when none will come.
  if (!dishes) return areComing ? <OurRecommendationLoader /> : null;
  // An empty list is an answer too, and a heading with nothing below it would be wrong.
  if (dishes.length === 0) return null;
  return (
    <View style={styles.card}>
      <SectionHeading
        screenName={SCREEN}
        id={VIEW_ID.HOME_OUR_RECOMMENDATION_TITLE}
        title={texts.OUR_RECOMMENDATIONS}
      />
      <OurRecommendations response={dishes} cartItems={cartItems} screenName={SCREEN} {...list} />
    </View>
  );
}
