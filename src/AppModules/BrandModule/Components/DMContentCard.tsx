/*
 * Shows a brand's HTML text next to a picture and, on the site, folds a long text behind a button.
 * DMContentCard decides whether the text is long, and FoldedText remembers whether the reader has
 * opened it. Text and picture are each left out when their string is missing or empty.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VHtmlContent } from '#/K3VBaseModule/UI/CustomUI/K3VHtmlContent/K3VHtmlContent';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

interface DMContentCardProps {
  /** HTML. */
  readonly description?: string;
  readonly banner_url?: string;
  /** A site folds a text with more letters than this. */
  readonly maxCars?: number;
}

/**
 * At lg and xl text and picture share a row, 8 + 4 = 12 columns; at sm and md each takes all 12.
 */
const TEXT = { sm: 12, md: 12, lg: 8, xl: 8 };
const PICTURE = { sm: 12, md: 12, lg: 4, xl: 4 };

/**
 * Only tags are removed: '<p>Hi there</p>' counts 8, the space included, and an entity such as
 * &amp; counts with all its characters.
 */
const lettersIn = (html: string) => html.replace(/<[^>]*>/g, '').length;

function FoldedText({ description, isLong }: { description: string; isLong: boolean }) {
  const texts = useTexts();
  const styles = useStyles();
  const { body, heading } = useTagStyles();
  // The fade appends 00 to this value for its transparent end, so the theme's white must stay a
  // six-digit hex colour; a colour name would break it.
  const { white } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  // A short text is never folded and gets no button, whatever isOpen says.
  const isFolded = isLong && !isOpen;
  return (
    <>
      <View style={isFolded && styles.folded}>
        <K3VHtmlContent
          content={`<div>${description}</div>`}
          styles={{ div: body, p: body, li: body, h1: heading, h2: heading }}
        />
        {isFolded && <K3VLinearGradient colors={[`${white}00`, white]} style={styles.fading} />}
      </View>
      {isLong && (
        <Button
          screenName="ad"
          id="sff"
          size="md"
          uppercase
          hoverGradient
          aria-expanded={isOpen}
          style={styles.toggle}
          onPress={() => setIsOpen(!isOpen)}
        >
          {isOpen ? texts.READ_LESS : texts.READ_MORE}
        </Button>
      )}
    </>
  );
}

/** What a brand says, beside a picture: its offer, or who it is. */
export function DMContentCard({ description, banner_url, maxCars = 300 }: DMContentCardProps) {
  // The limit itself still fits: with the default, 300 letters stay open and 301 are folded. Apps
  // outside the web show the full text at any length.
  const styles = useStyles();
  const isWide = useIsWide();
  return (
    <Grid gutter={16} alignItems="flex-start">
      <Grid.Column size={TEXT}>
        {isNonEmptyString(description) && (
          <FoldedText
            description={description}
            isLong={isWeb() && lettersIn(description) > maxCars}
          />
        )}
      </Grid.Column>
      <Grid.Column size={PICTURE}>
        {isNonEmptyString(banner_url) && (
          <K3VFastImage
            source={{ uri: banner_url }}
            accessible={false}
            resizeMode="contain"
            style={isWide ? styles.widePicture : styles.picture}
          />
        )}
      </Grid.Column>
    </Grid>
  );
}

const useTagStyles = makeStyles((colors) => ({
  body: { ...typography('REGULAR', 16, 25), color: colors.textMain },
  heading: { ...typography('SEMI_BOLD', 20, 28), color: colors.textMain },
}));

const useStyles = makeStyles(() => ({
  folded: { maxHeight: 170, overflow: 'hidden' },
  fading: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 50 },
  toggle: { width: 150, marginTop: 16 },
  picture: { width: '100%', maxWidth: 420, aspectRatio: 1, marginTop: 20, borderRadius: 8 },
  widePicture: { width: 350, height: 350, alignSelf: 'flex-end', borderRadius: 8 },
}));
