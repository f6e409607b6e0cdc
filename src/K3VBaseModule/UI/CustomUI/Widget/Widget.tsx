/*
 * Puts content in a box whose outer spacing the theme decides, under a row with a heading on the
 * left and the caller's control on the right. The row appears only if there is a title; the
 * children are drawn either way. One screen name goes to the box, the row and the heading for
 * their test ids.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { SpacingToken, TypographyVariant } from '#/K3VBaseModule/UI/Theme/Tokens';
import { Box } from '../Box/Box';
import { FlexBox } from '../FlexBox/FlexBox';
import { Heading } from '../Heading/Heading';
import type { IconName } from '../Icons/IconNames';

interface WidgetProps extends Pick<TestIdProps, 'screenName'> {
  /**
   * Null or an empty title leaves out the whole row, and `btnComponent` with it. A long title
   * shrinks and wraps, so that the control beside it keeps its room.
   */
  readonly title?: string | null;
  /**
   * The heading adds a suffix: "offers" becomes `offers_Heading`.
   */
  readonly titleId?: string;
  readonly titleIcon?: IconName;
  readonly size?: TypographyVariant;
  /** At the right end of the title's row. */
  readonly btnComponent?: ReactNode;
  /** Room under the title's row. */
  readonly marginBottom?: SpacingToken;
  readonly separator?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** A block of a page, with a title and what can be done about it. */
export function Widget({
  title,
  titleId = '',
  titleIcon,
  size = 'h6',
  btnComponent,
  marginBottom = 'sm',
  screenName,
  style,
  children,
}: WidgetProps) {
  const { mb, pb } = useTheme().microComponents.widget;
  return (
    <Box mb={mb} pb={pb} style={style} screenName={screenName}>
      {title ? (
        <FlexBox
          minHeight={30}
          justifyContent="space-between"
          alignItems="center"
          mb={marginBottom}
          screenName={screenName}
        >
          <Box style={{ flexShrink: 1 }}>
            <Heading
              level={2}
              size={size}
              spacing="none"
              fontWeight="Black"
              icon={titleIcon}
              screenName={screenName}
              id={`${titleId}_Heading`}
            >
              {title}
            </Heading>
          </Box>
          {btnComponent}
        </FlexBox>
      ) : null}
      {children}
    </Box>
  );
}
