import { type ReactNode, useState } from 'react';
import { Dimensions, ScrollView, Text, View } from 'react-native';
import { ORDER_HELP_PICTURES } from '#/AppModules/SupportModule/Images/orderHelpPictures';
import { VIEW_ID } from '#/AppModules/SupportModule/SupportConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { K3VStyledText } from '#/K3VBaseModule/UI/CustomUI/K3VStyledText/K3VStyledText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';
import { Autolink } from '../../Components/Autolink';
import type { OrderStatusData } from '../../Utils/whereIsOrder';
import { PhoneLink } from './PhoneLink';

const REFRESH_MS = 1000;

function Message({ children }: { readonly children: ReactNode }) {
  const styles = useStyles();
  return (
    <Text aria-live="polite" style={styles.message}>
      {children}
    </Text>
  );
}

interface OrderWhereaboutsProps extends OrderStatusData {
  readonly phone?: string;
  readonly refresh: () => void;
}

/** How far an order is, and whom to call about it. */
export function OrderWhereabouts(props: OrderWhereaboutsProps) {
  const { picture, message, additional, phone, refresh } = props;
  const styles = useStyles();
  const colors = useColors();
  const { WHERE_IS_MY_ORDER } = useTexts();
  const [side] = useState(() => Dimensions.get('window').height / 4.5);
  const [isRefreshing, setIsRefreshing] = useState(false);

  function pull() {
    setIsRefreshing(true);
    refresh();
    setTimeout(() => setIsRefreshing(false), REFRESH_MS);
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      refreshControl={<K3VRefreshControl refreshing={isRefreshing} onRefresh={pull} />}
    >
      <View style={styles.picture}>
        <Vector svg={ORDER_HELP_PICTURES[picture](colors)} width={side} height={side} />
      </View>
      {message && (
        <Autolink
          text={message}
          component={Message}
          renderText={(text) => (
            <K3VStyledText
              screenName={WHERE_IS_MY_ORDER}
              id={VIEW_ID.YOUR_ORDER_RUNNING_DELAYED_TXT}
              style={styles.message}
            >
              {text}
            </K3VStyledText>
          )}
        />
      )}
      {additional && (
        <Text style={styles.additional}>
          <K3VStyledText style={styles.additional}>{additional}</K3VStyledText>
          {phone && ' '}
          {phone && <PhoneLink phone={phone} />}
        </Text>
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  content: { padding: 20, gap: 16 },
  picture: { alignItems: 'center', marginVertical: 20 },
  message: { ...typography('SEMI_BOLD', 18, 26), color: colors.textMain, textAlign: 'center' },
  additional: { ...typography('REGULAR', 16, 24), color: colors.textMain, textAlign: 'center' },
}));
