/*
 * Shows the takeaways' map either within the page or behind a button that opens it in a
 * full-screen modal, there with a carousel of cards if the caller draws them. One selected id ties
 * the parts together: a marker, a hovered takeaway and a settled card each set it, and the map
 * marks the takeaway that has it. Orders from a callout go to an external link or back to the
 * caller.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Carousel } from '#/K3VBaseModule/UI/CustomUI/Carousel/Carousel';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { Modal } from '#/K3VBaseModule/UI/CustomUI/Modal/Modal';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import { browserPage } from '#/platform/page/browserPage';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { getExternalLink } from '../Card/getExternalLink';
import { TakeawayMap } from './TakeawayMap';

interface TakeawayMapViewProps {
  readonly locations?: readonly TakeawayListItem[] | null;
  /** Draws a card of the modal's carousel. */
  readonly takeAwayList?: (card: { item: TakeawayListItem; index: number }) => ReactNode;
  /**
   * Counts only in landscape mode, where a change of it moves the selection.
   */
  readonly hoveredLocation?: TakeawayListItem | null;
  readonly styles?: StyleProp<ViewStyle>;
  /** The callout's order button was pressed. */
  readonly onMarkerPress: (takeaway: TakeawayListItem) => void;
  /** A button opens the map over the page. */
  readonly showAsModal?: boolean;
}

export function TakeawayMapView({
  locations,
  takeAwayList,
  hoveredLocation,
  styles: callerStyles,
  onMarkerPress,
  showAsModal = false,
}: TakeawayMapViewProps) {
  const styles = useStyles();
  const texts = useTexts();
  const modes = useScreenModes();
  const externalLinks = useAppSelector((state) => selectInitialConfigWeb(state)?.externalLinks);
  const hasSearch = useAppSelector(selectSkipLocationWithSearch);
  const [isOpen, setIsOpen] = useState(false);
  const [selectedId, setSelectedId] = useState<TakeawayListItem['id']>();

  // The last hovered takeaway is kept so that only a change touches the selection. If 7 is hovered
  // and the marker of 9 is then pressed, 9 stays selected until the hovering changes. When it
  // ends, the selection is cleared.
  const [lastHovered, setLastHovered] = useState(hoveredLocation);
  if (hoveredLocation !== lastHovered) {
    // Has to be set whatever the mode is, since the condition would otherwise stay true and render
    // without end.
    setLastHovered(hoveredLocation);
    if (isLandscapeMode(modes)) setSelectedId(hoveredLocation?.id);
  }

  // A takeaway with an external link is opened there, and `onMarkerPress` is not called for it.
  function order(takeaway: TakeawayListItem) {
    const link = getExternalLink(externalLinks, takeaway.id);
    if (link) browserPage.load(link);
    else onMarkerPress(takeaway);
  }

  const map = (
    <TakeawayMap
      locations={locations ?? []}
      selectedId={selectedId}
      onSelect={setSelectedId}
      onOrder={order}
      // The carousel's arrows stand in that corner.
      zoomControl={!showAsModal}
    />
  );

  // `TakeawayMap` is positioned absolutely and gives its frame no height. `aboveList` sets none
  // either, so there it must come from the caller's styles or the parent. The caller's styles
  // stand last and win over the frame's.
  if (!showAsModal) {
    const searchFrame = modes.isSmallScreenMode ? styles.aboveList : styles.filling;
    const frame = hasSearch ? searchFrame : styles.besideList;
    return (
      <View id="takeaway_list_map_container" style={[styles.clipped, frame, callerStyles]}>
        {map}
      </View>
    );
  }

  // A card that settles selects the takeaway at its index, so the carousel must get the same
  // `locations` in the same order as the map. An index without a takeaway clears the selection.
  return (
    <>
      <View style={styles.opener}>
        <Button
          icon={FONT_ICON.MAP}
          size="md"
          radius="full"
          style={styles.mapButton}
          onPress={() => setIsOpen(true)}
        >
          {texts.MAP_VIEW}
        </Button>
      </View>
      <Modal
        visible={isOpen}
        size="fullScreen"
        p="none"
        showClose
        closeElevation
        requestClose={() => setIsOpen(false)}
        onModalHide={() => setIsOpen(false)}
      >
        <View style={styles.filling}>{map}</View>
        {takeAwayList && (
          <View style={styles.carousel}>
            <Carousel
              data={locations}
              noOfSlide={1}
              gutter="none"
              loop
              renderSlide={takeAwayList}
              onSettle={(index) => setSelectedId(locations?.[index]?.id)}
            />
          </View>
        )}
      </Modal>
    </>
  );
}

/**
 * The opener spans the whole width, and `box-none` lets touches beside the button through to the
 * page beneath.
 */
const useStyles = makeStyles((colors) => ({
  clipped: { overflow: 'hidden' },
  filling: { flex: 1 },
  aboveList: { margin: 10, borderRadius: 20 },
  besideList: { flex: 1, marginLeft: 60, marginVertical: 36, borderRadius: 20 },
  opener: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 140,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  mapButton: { boxShadow: `0 0 0 2px ${colors.defaultWhite}, 0 4px 14px rgba(0, 0, 0, 0.35)` },
  carousel: {
    minHeight: 260,
    paddingTop: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
  },
}));
