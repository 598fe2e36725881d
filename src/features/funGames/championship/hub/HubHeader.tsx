/*
 * Draws the bar at the top of the hub: back, the user's avatar and name, ticket count, level badge
 * and help. It holds no state of its own; the count and badge come from the store, and the taps go
 * up through onPress, where the hub decides what they do.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { FastImage } from '@/ui/pictures/FastImage';
import { centred } from '@/ui/theme/theme';
import { bold, inRow } from '../../parts/looks';
import { OwnAvatar, OwnName } from '../../parts/OwnPlayer';
import { PictureButton } from '../../parts/pictures';
import { levelBadgeOf, ticketCountOf } from '../../state/championshipActions';
import { poolColors } from '../poolLooks';
import type { OnHubPress } from './useHub';

export function HubHeader({ onPress }: { onPress: OnHubPress }) {
  // Both values change when the hub asks for the user's championship data again, so the header
  // needs no request of its own.
  const tickets = useAppSelector(ticketCountOf);
  const levelBadge = useAppSelector(levelBadgeOf);
  // Badge and help send the same tap, rule, and so report the same event. They differ in the
  // params: the badge adds scrollBottom, help adds none. Without a badge address the badge and its
  // button are left out, and help remains the way to the rules.
  return (
    <View style={[styles.header, { marginTop: NAV_PADDING }]}>
      <PictureButton
        picture={require('@assets/img/fun_games/back.png')}
        label="返回"
        onPress={() => onPress('back')}
        style={styles.icon}
      />
      <OwnAvatar size={130} onPress={() => onPress('profile')} />
      <View style={styles.user}>
        <OwnName size={30} width={330} plainColor="FFFFFF" />
        <View style={styles.badges}>
          <PictureButton
            picture={require('@assets/img/fun_games/pool/coupon.png')}
            label="入场券"
            onPress={() => onPress('tickets_list')}
            style={styles.coupon}
          >
            <Text testID="ticket-count" numberOfLines={1} style={styles.count}>
              {tickets}
            </Text>
          </PictureButton>
          {levelBadge ? (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={tranlationText('等级')}
              onPress={() => onPress('rule', { scrollBottom: true })}
            >
              <FastImage
                source={{ uri: levelBadge }}
                showErrorImage={false}
                resizeMode="contain"
                style={styles.icon}
              />
            </TouchableOpacity>
          ) : null}
        </View>
      </View>
      <PictureButton
        picture={require('@assets/img/fun_games/help.png')}
        label="规则"
        onPress={() => onPress('rule')}
        style={styles.icon}
      />
    </View>
  );
}

/**
 * The coupon is 136 wide and its left padding of 56 keeps the count off the left part of the
 * picture. That leaves 80 for the number, which is held to one line.
 */
const styles = StyleSheet.create({
  header: { ...inRow, paddingHorizontal: scaleSizeW(30), paddingVertical: scaleSizeW(16) },
  icon: sized(64),
  user: { flex: 1, alignItems: 'flex-start' },
  badges: { ...inRow, height: scaleSizeW(64), gap: scaleSizeW(16) },
  coupon: { ...sized(136, 52), ...centred, paddingLeft: scaleSizeW(56) },
  count: bold(28, poolColors.gold),
});
