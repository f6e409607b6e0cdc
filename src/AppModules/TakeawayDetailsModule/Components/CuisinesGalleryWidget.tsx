import { View } from 'react-native';
import type { StoreConfiguration, StoreCuisine } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { CuisineBox } from '#/YumviaApp/TakeawayListModule/Components/Cuisine/CuisineBox';
import { SCREEN_NAME, VIEW_ID } from '../TakeawayDetailsConstants';
import { getCuisinesFlatListData } from '../Utils/getCuisinesFlatListData';
import { BlockHeading } from './BlockHeading';

interface CuisinesGalleryWidgetProps {
  readonly data: StoreConfiguration['cuisines'] | null;
  readonly screenName: string;
}

const TILES = 4;

const isRecord = (cuisine: string | StoreCuisine): cuisine is StoreCuisine =>
  typeof cuisine === 'object';

/** What the takeaway cooks. Plain names, as lists have them, show nothing. */
export function CuisinesGalleryWidget({ data, screenName }: CuisinesGalleryWidgetProps) {
  const styles = useStyles();
  const texts = useTexts();
  const cuisines = getCuisinesFlatListData(data, 0, TILES).filter(isRecord);
  if (!cuisines[0] || !('image_url' in cuisines[0])) return null;
  return (
    <View>
      <BlockHeading
        icon={FONT_ICON.FORK_SPOON}
        title={texts.CUISINE}
        screenName={screenName}
        id={VIEW_ID.ABOUT_HEADING}
      />
      <View style={styles.card}>
        {cuisines.map((item) => (
          <CuisinesGalleryRow key={item.name} item={item} />
        ))}
      </View>
    </View>
  );
}

function CuisinesGalleryRow({ item }: { readonly item: StoreCuisine }) {
  const styles = useStyles();
  return (
    <CuisineBox
      screenName={SCREEN_NAME.INFORMATION}
      itemName={item.name}
      image={item.image_url}
      automationId={`${VIEW_ID.CUISINE_IMAGE}${item.name}`}
      style={styles.tile}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  tile: { width: '33.33%' },
}));
