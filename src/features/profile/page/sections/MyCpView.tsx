import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { enterCp } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { Person, ProfileUser } from '@/socialData/serverUser';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { DecorCommonView } from '@/ui/hostViews/DecorCommonView';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { SexIcon } from '@/ui/pictures/SexIcon';
import { colors } from '@/ui/theme/theme';
import { DecoratedAvatar } from '../../parts/DecoratedAvatar';
import { lookOf, whose } from '../../parts/look';
import { SectionPanel } from '../../parts/SectionPanel';
import { openProfile } from '../../shared/openProfile';

export interface CoupleInfoConfig {
  achievement?: { url?: string; lv?: number; value?: number } | null;
  /** The decoration that stands for the proposal's gift. */
  propose_gift_type_view?: string;
}

interface MyCpViewProps {
  id: string;
  userInfo: ProfileUser;
  coupleInfoConfig: CoupleInfoConfig | null;
  isMySelf: boolean;
  mode: string;
}

/** The user beside their partner. */
export const MyCpView = memo(function MyCpView({
  id,
  userInfo,
  coupleInfoConfig,
  isMySelf,
  mode,
}: MyCpViewProps) {
  const guard = useTapGuard();
  const withAccount = useTouristGate();
  const partner = userInfo.couple;
  if (partner?.has_couple !== true) return null;

  const { couple_user_id = '', couple_info_id = '' } = partner;
  const { achievement, propose_gift_type_view: decor } = coupleInfoConfig ?? {};
  const guarded = (action: () => void) => () => guard(() => withAccount(action));
  const nameStyle = [styles.name, { color: lookOf(mode).text }];
  return (
    <SectionPanel
      title={whose(isMySelf, '的伴侣')}
      mode={mode}
      height={180}
      arrow
      holdsButtons
      onPress={guarded(() => enterCp({ user_id: id, couple_user_id, couple_info_id }))}
    >
      <View {...rowAndWords(true).words} style={styles.column}>
        <PartnerAvatar person={userInfo} />
        <Text numberOfLines={1} style={[nameStyle, styles.ownName]}>
          {userInfo.name}
        </Text>
      </View>
      <View style={styles.column}>
        <View style={styles.middle}>
          {decor ? (
            <DecorCommonView decorJson={JSON.stringify({ decor, type: 'cp' })} style={styles.gift} />
          ) : null}
        </View>
        <Text style={styles.figure}>{tranlationText(`${partner.pass_days ?? 0}天`)}</Text>
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={guarded(() => openProfile(couple_user_id, { userInfo: partner }))}
        style={styles.column}
      >
        <PartnerAvatar person={partner} />
        <View style={styles.row}>
          <Text style={nameStyle}>{tranlationText('伴侣:')}</Text>
          <Text numberOfLines={1} style={[nameStyle, styles.partnerName]}>
            {partner.name}
          </Text>
        </View>
      </Pressable>
      {achievement?.url && (achievement.lv ?? 0) > 0 ? (
        <View style={[styles.column, styles.achievement]}>
          <CachedImage source={{ uri: achievement.url }} resizeMode="contain" style={styles.medal} />
          <View style={styles.row}>
            <Image source={require('@assets/img/profile/happiness.png')} style={styles.happiness} />
            <Text style={styles.figure}>{achievement.value ?? 0}</Text>
          </View>
        </View>
      ) : null}
    </SectionPanel>
  );
});

function PartnerAvatar({ person }: { person: Person }) {
  return (
    <DecoratedAvatar person={person} size={90} thumbnail={150}>
      <SexIcon male={person.sex === 1} style={styles.sex} />
    </DecoratedAvatar>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  sex: { position: 'absolute', bottom: 10, width: 10, height: 10 },
  name: { fontSize: setSpText(20), lineHeight: setSpText(32) },
  ownName: { maxWidth: scaleSizeW(140) },
  partnerName: { maxWidth: scaleSizeW(100) },
  middle: { width: scaleSizeW(110), height: scaleSizeW(126), alignItems: 'center', justifyContent: 'center' },
  gift: { width: scaleSizeW(90), height: scaleSizeW(90) },
  figure: { fontSize: setSpText(22), lineHeight: setSpText(32), fontWeight: 'bold', color: colors.pink },
  achievement: { marginLeft: scaleSizeW(100) },
  medal: { width: scaleSizeW(120), height: scaleSizeW(120), marginBottom: scaleSizeW(6) },
  happiness: { width: scaleSizeW(26), height: scaleSizeW(26), marginRight: scaleSizeW(6) },
});
