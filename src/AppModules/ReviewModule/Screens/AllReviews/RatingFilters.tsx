/*
 * Turns the counts per star into one radio group, with the choice of all ratings at its head. The
 * chosen rating is read from the store, while a press only reports to the caller through onChoose,
 * so the mark moves once the caller has changed the store. A wide window gets drawn stars, a
 * narrow one words with separators between them.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { RadioButton } from '#/K3VBaseModule/UI/CustomUI/RadioButton/RadioButton';
import { Separator } from '#/K3VBaseModule/UI/CustomUI/Separator/Separator';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { FilledStars } from '../../Components/FilledStars';
import { useStarsLabel } from '../../Components/useStarsLabel';
import { ALL_RATINGS } from '../../ReviewConstants';
import type { RatingCount, RatingFilter } from '../../ReviewModels';
import { SCREEN_NAME } from '../../ReviewViewIds';

interface RatingFiltersProps {
  readonly ratings: readonly RatingCount[];
  readonly onChoose: (rating: RatingFilter) => void;
}

/** Which reviews show: all, or those with so many stars. */
export function RatingFilters({ ratings, onChoose }: RatingFiltersProps) {
  const texts = useTexts();
  const labelOf = useStarsLabel();
  const isWide = useIsWide();
  const selected = useAppSelector((state) => state.reviewState.selectedRating);
  // The label comes apart from the content, since on a wide window the content has stars and a
  // count but no words to read out.
  const option = (rating: RatingFilter, label: string, content: React.ReactNode) => (
    <RadioButton
      screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
      id={String(rating)}
      aria-label={label}
      checked={rating === selected}
      onPress={() => onChoose(rating)}
    >
      {content}
    </RadioButton>
  );
  const textOf = (label: string, isSelected: boolean) => (
    <Typography fontWeight={isSelected ? 'semi_bold' : 'regular'}>{label}</Typography>
  );
  // An entry for 0 stars gets no button, and with no entries the choice of all is left alone.
  return (
    <View role="radiogroup" aria-label={texts.SORT_BY}>
      {option(ALL_RATINGS, texts.ALL, textOf(texts.ALL, selected === ALL_RATINGS))}
      {ratings
        .filter(({ rating }) => rating !== 0)
        .map(({ rating, count }) => {
          // For 4 stars counted 12 times, the spoken label is this text followed by (12).
          const label = labelOf(rating);
          return (
            <Fragment key={rating}>
              {!isWide && <Separator />}
              {option(
                rating,
                `${label} (${count})`,
                <>
                  {isWide ? (
                    <FilledStars count={rating} size={20} />
                  ) : (
                    textOf(label, rating === selected)
                  )}
                  <Typography color="textGrey">{` (${count})`}</Typography>
                </>,
              )}
            </Fragment>
          );
        })}
    </View>
  );
}
