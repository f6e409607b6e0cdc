/*
 * Shows the kit's image components with pictures that load, one that doesn't and one with an
 * unusable address. All examples draw on a few shared constants for address, size and layout, so
 * differences on screen come from the components and their props. The full view at the end is the
 * only part with state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Image } from '#/K3VBaseModule/UI/CustomUI/Image/Image';
import { ImageFullViewContainer } from '#/K3VBaseModule/UI/CustomUI/ImageFullViewContainer/ImageFullViewContainer';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { LOADING_TYPE } from '#/K3VBaseModule/UI/CustomUI/K3VImage/loadingType';
import logo from '#/YumviaApp/Images/yumvia_logo.png';
import { Section, State } from './Section';

/**
 * Builds an address from a dish name: 'pizza' ends in 'food/pizza.svg'.
 */
const picture = (name: string) => `https://pictures.yumvia.test/food/${name}.svg`;
/**
 * Stands for a picture that can't be had. It is used with and without a default image, to show
 * what each leaves on screen.
 */
const SLOW = 'https://pictures.yumvia.test/never';
/**
 * The same size for every example that takes a style, so that 'contain' and the default fit can be
 * compared.
 */
const box = { width: 140, height: 100, borderRadius: 12 };
/**
 * Without the const assertion, 'row' and 'wrap' would widen to string, which the style type of
 * View doesn't accept.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;

/**
 * The 'no good address' example passes the text 'null', not the value null: a string that is
 * present but names no picture.
 */
export function Images() {
  // Mounts the full view only while it is open, so each opening starts it afresh. Closing goes
  // through requestClose, which sets this back to false and removes it.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Section title="K3VFastImage">
        <View style={row}>
          <State name="there">
            <K3VFastImage source={{ uri: picture('pizza') }} style={box} aria-label="Pizza" />
          </State>
          <State name="missing">
            <K3VFastImage source={{ uri: SLOW }} style={box} />
          </State>
          <State name="missing, with a stand-in">
            <K3VFastImage
              source={{ uri: SLOW }}
              defaultImage={logo}
              resizeMode="contain"
              style={box}
            />
          </State>
          <State name="no good address">
            <K3VFastImage
              source={{ uri: 'null' }}
              defaultImage={logo}
              resizeMode="contain"
              style={box}
            />
          </State>
        </View>
      </Section>
      <Section title="K3VImage">
        <View style={row}>
          <K3VImage source={picture('burger')} loading={LOADING_TYPE.LAZY} style={box} />
          <K3VImage source={{ uri: picture('sushi') }} resizeMode="contain" style={box} />
          <K3VImage source={logo} resizeMode="contain" style={box} />
        </View>
      </Section>
      <Section title="Image">
        <View style={row}>
          <Image source={{ uri: picture('curry') }} width={140} height={100} radius="lg" bordered />
          <View style={{ width: 220 }}>
            <Image source={{ uri: picture('salad') }} srcUrl={picture('salad')} makeResponsive />
          </View>
        </View>
      </Section>
      <Section title="ImageFullViewContainer">
        <Button size="md" onPress={() => setIsOpen(true)}>
          Look closer
        </Button>
        {isOpen && (
          <ImageFullViewContainer
            visible
            selectedImage={picture('noodles')}
            requestClose={() => setIsOpen(false)}
          />
        )}
      </Section>
    </>
  );
}
