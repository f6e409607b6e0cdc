import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { PartnerLoginModal } from '../Components/PartnerLoginModal';
import { PARTNER_LOGIN_MODAL_FROM } from '../PartnerLoginModels';
import { type Partner, partnersOf } from '../Utils/partners';
import { type PartnerSync, useStatusChecks } from './useStatusChecks';

/** The outside firms with which the customer is signed in, or can be. */
export default function IntegrationsScreen() {
  const styles = useStyles();
  const texts = useTexts();
  const list = useAppSelector((state) => state.appConfiguratorState.stores_for_partner_login);
  const partners = partnersOf(list).map(([, partner]) => partner);
  const { syncs, check } = useStatusChecks();
  const [opened, setOpened] = useState<Partner>();
  const [isOpen, setIsOpen] = useState(false);
  const checkAll = useEffectEvent(() => partners.forEach(check));
  useEffect(() => {
    checkAll();
  }, []);

  function close() {
    setIsOpen(false);
    if (opened) check(opened);
  }
  return (
    <Screen>
      <K3VText role="heading" aria-level={1} style={styles.title}>
        {texts.PARTNER_ACCOUNTS}
      </K3VText>
      <K3VText style={styles.info}>{texts.PARTNER_ACCOUNTS_INFO}</K3VText>
      {partners.map((partner) => (
        <IntegrationsCard
          key={partner.key}
          partner={partner}
          sync={syncs[partner.key ?? '']}
          onPress={() => {
            setOpened(partner);
            setIsOpen(true);
          }}
        />
      ))}
      <PartnerLoginModal
        isVisible={isOpen}
        onClose={close}
        partnerLogo={opened?.image}
        storeId={opened?.storeId}
        from={PARTNER_LOGIN_MODAL_FROM.PARTNER_INTEGRATIONS_SCREEN}
      />
    </Screen>
  );
}

interface IntegrationsCardProps {
  readonly partner: Partner;
  readonly sync?: PartnerSync;
  readonly onPress: () => void;
}

function IntegrationsCard({ partner, sync, onPress }: IntegrationsCardProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isActive = sync?.isActive === true;
  return (
    <K3VTouchableOpacity style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        <K3VText style={styles.name}>{partner.name}</K3VText>
        {isActive && <View style={styles.dot} />}
        <K3VText style={styles.status}>
          {isActive ? texts.PARTNER_LINKED : texts.PARTNER_NOT_LINKED}
        </K3VText>
      </View>
      {sync?.syncedAt && (
        <K3VText style={styles.synced}>
          {texts.formatString(texts.PARTNER_SYNCED, sync.syncedAt)}
        </K3VText>
      )}
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  title: typography('BOLD', 22),
  info: { ...typography('REGULAR', 14, 20), color: colors.textGrey, marginVertical: 12 },
  synced: { ...typography('REGULAR', 13), color: colors.textGrey },
  card: {
    gap: 6,
    padding: 16,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...typography('SEMI_BOLD', 16), flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.successGreen },
  status: typography('REGULAR', 14),
}));
