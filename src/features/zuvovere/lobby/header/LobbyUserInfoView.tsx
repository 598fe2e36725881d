/*
 * Draws the signed-in player's plate: name, level and id on the left, then the honour place and
 * the win and escape rates, with the avatar disc over the plate's left end. The fields are
 * optional, so a partly loaded user still gives a complete layout with fallbacks. Taps leave as
 * header keys through `onPress`; the component keeps no state.
 */
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { homeConstants } from '@/features/home/shared/homeConstants';
import type { SignedInUser } from '@/socialData/serverUser';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import { RNSpecialLable } from '@/ui/hostViews/RNSpecialLable';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { VipView } from '@/ui/pictures/VipView';
import { radii } from '@/ui/theme/theme';
import { BackButton } from '../../parts/NightScreen';
import { Plate } from '../../parts/Plate';
import { honourPlace } from './gameRates';
import { RateBar } from './RateBar';
import type { OnHeaderTap } from './useHeaderTaps';

interface LobbyUserInfoViewProps {
  /**
   * Undefined and null differ: the default `{}` turns undefined into an empty card, with level 0
   * and place '1000+', while null removes the card, its back button included.
   */
  userInfo?: Partial<SignedInUser> | null;
  onPress?: OnHeaderTap;
}

/**
 * Kept without '#', because `Identity` passes it bare to the name label, where it can be replaced
 * by the VIP's `nameColor`. Text styles add the '#' themselves.
 */
const INK = '362108';
/**
 * The avatar's diameter in design units, from which the decoration's size follows: 134 * 1.4 =
 * 187.6. That reaches about 23 units beyond the 141-unit disc on each side.
 */
const AVATAR = 134;

/** The player's card at the top of the lobby. */
export function LobbyUserInfoView({ userInfo = {}, onPress }: LobbyUserInfoViewProps) {
  if (!userInfo) return null;
  const { game, image, avatar_box } = userInfo;
  // Either the number itself or '1000+'. The plus sign is what picks the smaller font below, since
  // five characters need more room on the badge; 999 keeps the large one.
  const place = honourPlace(userInfo.honorRankPosition);
  return (
    <View style={styles.card}>
      <BackButton onPress={() => onPress?.('pop')} />
      <View style={styles.row}>
        <Plate source={require('@assets/img/zuvovere/name_plate.png')} style={styles.plate}>
          <Identity user={userInfo} />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={tranlationText('荣誉榜')}
            onPress={() => onPress?.(homeConstants.ACTION_RANK_ACHIEVEMENT)}
          >
            <Plate source={require('@assets/img/zuvovere/honour_badge.png')} style={styles.honour}>
              <Text style={[styles.place, place.endsWith('+') && styles.farPlace]}>{place}</Text>
            </Plate>
          </TouchableOpacity>
          <View style={styles.rates}>
            <RateBar game={game} kind="win" />
            <RateBar game={game} kind="escape" />
          </View>
        </Plate>
        <Plate source={require('@assets/img/zuvovere/avatar_disc.png')} style={styles.disc}>
          <UserPicture uri={image} level={2} style={styles.avatar} />
          {avatar_box?.avatar_box_type ? (
            <View pointerEvents="none" style={styles.decoration}>
              <AvatarAnimationView setDecor={JSON.stringify(avatar_box)} style={StyleSheet.absoluteFill} />
            </View>
          ) : null}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={tranlationText('我的资料')}
            onPress={() => onPress?.('type_userInfo')}
            style={StyleSheet.absoluteFill}
          />
        </Plate>
      </View>
    </View>
  );
}

/**
 * The name, level and id lines. A special id takes the place of the ordinary `uid` and its icon
 * when it has a `sid`; the VIP mark appears while the membership is active.
 */
function Identity({ user }: { user: Partial<SignedInUser> }) {
  const { vipInfo, special_id_info } = user;
  // An inactive membership, or an active one without a `nameColor`, falls back to the ink colour.
  // An empty string counts as no colour, because `||` skips it.
  const color = (vipInfo?.active && vipInfo.nameColor) || INK;
  return (
    <View style={styles.identity}>
      <RNShimmerLabel
        setText={user.name}
        setStyle={JSON.stringify({ fontSize: setSpText(25), color })}
        newNameColor={color}
        setNameEffect={user.name_effect?.decor_type ?? ''}
        style={styles.name}
      />
      <View style={styles.line}>
        <CachedImage source={require('@assets/img/zuvovere/icon_level.png')} style={styles.icon} />
        <Text style={styles.figure}>{user.game?.level ?? 0}</Text>
        {vipInfo?.active ? <VipView lvl={vipInfo.lvl ?? 0} /> : null}
      </View>
      <View style={styles.line}>
        {special_id_info?.sid ? (
          <RNSpecialLable
            setSpecial={JSON.stringify(special_id_info)}
            setStyle={specialId}
            style={specialId}
          />
        ) : (
          <>
            <CachedImage source={require('@assets/img/zuvovere/icon_id.png')} style={styles.icon} />
            <Text numberOfLines={1} style={styles.figure}>
              {user.uid ?? ''}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Handed to the native label twice, as its `setStyle` and as the view's own style, so the two
 * cannot drift apart.
 */
const specialId = { fontSize: setSpText(20), color: `#${INK}` };

/**
 * The 550-unit plate sits at the right of the 660-unit row and so starts at 110. Its padding of 54
 * moves the content to 164, clear of the disc that ends at 141. The content then takes 185 + 125 +
 * 6 + 155 = 471 of the 496 units left.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', marginTop: scaleSizeW(24) },
  row: { width: scaleSizeW(660), height: scaleSizeW(141) },
  plate: {
    alignSelf: 'flex-end',
    width: scaleSizeW(550),
    height: scaleSizeW(141),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSizeW(54),
  },
  identity: { width: scaleSizeW(185), gap: scaleSizeW(2) },
  name: { maxWidth: scaleSizeW(180), fontSize: setSpText(25) },
  line: { height: scaleSizeW(32), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  icon: { width: scaleSizeW(26), height: scaleSizeW(26) },
  figure: { flexShrink: 1, fontSize: setSpText(22), color: `#${INK}` },
  honour: { width: scaleSizeW(125), height: scaleSizeW(83), justifyContent: 'flex-end' },
  place: {
    fontSize: 16,
    lineHeight: scaleSizeW(38),
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#FFEDB8',
  },
  farPlace: { fontSize: 10 },
  rates: { width: scaleSizeW(155), marginLeft: scaleSizeW(6), gap: scaleSizeW(12) },
  disc: {
    position: 'absolute',
    width: scaleSizeW(141),
    height: scaleSizeW(141),
    alignItems: 'center',
    justifyContent: 'center',
  },
  avatar: { width: scaleSizeW(AVATAR), height: scaleSizeW(AVATAR), borderRadius: radii.round },
  decoration: { position: 'absolute', width: scaleSizeW(AVATAR * 1.4), height: scaleSizeW(AVATAR * 1.4) },
});
