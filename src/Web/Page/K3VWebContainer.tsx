import { type ReactNode, useContext, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PageFooter } from '#/K3VBaseModule/UI/CustomUI/Page/PageFooter';
import { blendedPicture } from '#/K3VBaseModule/UI/Theme/blendedPicture';
import { fixedToWindow } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

interface K3VWebContainerProps {
  readonly children?: ReactNode;
  readonly showFooter?: boolean;
  /** Keeps the footer of a short page out of the window. */
  readonly setMinimumHeight?: boolean;
  readonly fullWidth?: boolean;
  readonly contentStyle?: StyleProp<ViewStyle>;
  /** A header of the page's own, fixed to the top of the window. */
  readonly renderHeader?: () => ReactNode;
  readonly headerStyle?: StyleProp<ViewStyle>;
}

const FIRST_HEADER_HEIGHT = 60;
const fixedToTop = { ...fixedToWindow, top: 0, left: 0, right: 0 };

function FixedHeader({ renderHeader, headerStyle }: K3VWebContainerProps) {
  const [height, setHeight] = useState(FIRST_HEADER_HEIGHT);
  return (
    <View style={{ height, zIndex: 3 }}>
      <View
        style={[fixedToTop, headerStyle]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {renderHeader?.()}
      </View>
    </View>
  );
}

function WebPage(props: K3VWebContainerProps) {
  const { showFooter = true, setMinimumHeight = true } = props;
  const styles = useStyles();
  const Footer = useContext(PageFooter);
  const isWide = useIsWide();
  // The site's bar stands above the page, so the page starts below it and has that much less room.
  const barHeight = useAppSelector((state) => state.appState.dynamicHeaderHeight);
  const minHeight = useWindowDimensions().height - (isWide ? barHeight : 0);
  return (
    <>
      {props.renderHeader && <FixedHeader {...props} />}
      <View
        style={[
          styles.content,
          isWide ? styles.wide : styles.narrow,
          setMinimumHeight && { minHeight },
          blendedPicture,
          props.contentStyle,
          props.fullWidth && styles.fullWidth,
        ]}
      >
        {props.children}
      </View>
      {showFooter && Footer && (
        <View style={styles.footer}>
          <Footer />
        </View>
      )}
    </>
  );
}

/** The frame of a site's page, with the footer under it. The phone app gets only the children. */
export default function K3VWebContainer(props: K3VWebContainerProps) {
  return isWeb() ? <WebPage {...props} /> : props.children;
}

const useStyles = makeStyles((colors) => ({
  content: { width: '100%', alignSelf: 'center' },
  narrow: { flexGrow: 1 },
  wide: { paddingHorizontal: '4%', backgroundColor: colors.white },
  fullWidth: { width: '100%', paddingHorizontal: 0, backgroundColor: colors.white },
  footer: {
    width: '100%',
    alignSelf: 'center',
    paddingTop: 15,
    zIndex: 2,
    backgroundColor: colors.white,
    boxShadow: '0 -1px 5px rgba(0,0,0,0.08)',
  },
}));
