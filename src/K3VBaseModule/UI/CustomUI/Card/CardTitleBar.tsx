/*
 * Lays out a card's top row: back arrow, title and a button at the right end, each only if given.
 * It keeps no state and decides nothing about going back; `goBack` comes ready from the card. The
 * row is at least 56 high, so it keeps its height whichever parts are there.
 */
import type { ReactNode } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import type { SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Box } from '../Box/Box';
import { Button } from '../Button/Button';
import { FlexBox } from '../FlexBox/FlexBox';
import { Heading } from '../Heading/Heading';
import { FONT_ICON } from '../Icons/IconNames';

interface CardTitleBarProps {
  readonly title?: string | null;
  readonly showBack: boolean;
  readonly headerButton?: ReactNode;
  readonly hasLine: boolean;
  readonly lineColor: SchemeColorName;
  readonly p: SpacingToken;
  /** Kept free at the right end for the card's close button. */
  readonly roomForClose: boolean;
  readonly goBack: () => void;
  readonly screenName?: string;
}

/**
 * The card's close button is 36 wide and 16 from the edge, so it covers up to 52. This 44 comes on
 * top of the bar's own padding `p`, so the title stays clear of it from a padding of 8 upwards.
 */
const CLOSE_BUTTON = 44;

/**
 * With `showBack` the title can be pressed too, which gives a finger a larger target than the
 * arrow. The header button's automatic left margin keeps it at the right end even when there is no
 * title to push it there.
 */
export function CardTitleBar(props: CardTitleBarProps) {
  const { title, showBack, headerButton, hasLine, lineColor, p, goBack, screenName } = props;
  const colors = useSchemeColors();
  const texts = useTexts();
  return (
    <Box
      px={p}
      style={{
        backgroundColor: colors.white,
        borderBottomWidth: hasLine ? 1 : 0,
        borderBottomColor: colors[lineColor],
      }}
    >
      <FlexBox
        minHeight={56}
        alignItems="center"
        style={props.roomForClose && { paddingRight: CLOSE_BUTTON }}
      >
        {showBack && (
          <Button
            type="icon"
            size="md"
            variant="flat"
            color="default"
            icon={FONT_ICON.BACK}
            onPress={goBack}
            screenName={screenName}
            id="back"
            style={{ marginRight: 4, marginLeft: -8 }}
          >
            {texts.BACK}
          </Button>
        )}
        {title ? (
          <Box style={{ flexShrink: 1 }}>
            <Heading
              level={2}
              size="h5"
              spacing="none"
              screenName={screenName}
              id="card_title"
              // The arrow is the button for keyboard and screen reader.
              onPress={showBack ? goBack : undefined}
            >
              {title}
            </Heading>
          </Box>
        ) : null}
        {headerButton ? <Box style={{ marginLeft: 'auto' }}>{headerButton}</Box> : null}
      </FlexBox>
    </Box>
  );
}
