/*
 * Draws one online friend as a tappable cell: picture, name, a pill with what the friend is doing,
 * and a status badge if there is one. `large` switches between two forms that differ in size,
 * badge position, test ids and theming. The texts are derived here from the friend's status and
 * the store, while the tap goes back to the parent with the whole entry.
 */
import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { useRoomTypeNames } from '@/features/voiceRoom/shared/useRoomLookups';
import type { FriendStatusEntry } from '@/socialData/state/friendStatusDataReducer';
import { testProps } from '@/ui/controls/testIds';
import { useShownName } from '@/ui/hooks/useShownName';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii } from '@/ui/theme/theme';
import { isThemed } from '../state/homeSelectors';
import { formatGameType, statusBadge } from './friendStatus';
import { SCALE_V3 } from './SectionTitle';

interface FriendCellProps {
  friend: FriendStatusEntry;
  /** The form of the menu home. */
  large: boolean;
  onPress: (friend: FriendStatusEntry) => void;
}

/**
 * `memo` compares props by identity, so it saves work only while the parent passes the same
 * `friend` object and a stable `onPress`; `OnLineContact` gets the latter from `useEvent`.
 */
export const FriendCell = memo(function FriendCell({ friend, large, onPress }: FriendCellProps) {
  useRoomTypeNames();
  const name = useShownName(friend.id, friend.name);
  const doing = useAppSelector((state) => formatGameType(state, friend.status));
  // `large` is tested first, so a small cell is never themed and does not render again when the
  // theme changes.
  const isOnTheme = useAppSelector((state) => large && isThemed(state));
  const badge = statusBadge(friend.status);
  // Spreading null in JSX adds no props, so the large form carries no test ids.
  const idOf = (id: string) => (large ? null : testProps(id));

  // One element with two places: the small form puts it inside the picture's View, the large form
  // directly in the cell. Being absolutely positioned, it sits at the lower right of whichever
  // holds it.
  const lableView = badge ? (
    <View style={styles.badge}>
      <Text style={[styles.badgeGlyph, { color: badge.color }]}>{iconGlyphs.badge}</Text>
      <Text style={styles.badgeText}>{badge.text}</Text>
    </View>
  ) : null;

  return (
    <TouchableOpacity
      {...idOf('id_button_home_online_user_header')}
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onPress(friend)}
      style={large ? styles.largeCell : styles.cell}
    >
      <View>
        <UserPicture uri={friend.image} showLoading style={large ? styles.largeAvatar : styles.avatar} />
        {large ? null : lableView}
      </View>
      <Text
        {...idOf('id_text_home_online_user_name')}
        numberOfLines={1}
        style={[styles.name, isOnTheme && styles.white]}
      >
        {name}
      </Text>
      <View style={styles.pill}>
        <Text {...idOf('id_text_home_online_user_status')} numberOfLines={1} style={styles.doing}>
          {doing}
        </Text>
      </View>
      {large ? lableView : null}
    </TouchableOpacity>
  );
});

/**
 * 243 * 0.6 = 145.8, still to be scaled for the screen; cell and picture share it, so the large
 * picture fills its cell's width.
 */
const LARGE = 243 * SCALE_V3;

const styles = StyleSheet.create({
  cell: { width: 70, alignItems: 'center' },
  avatar: { width: 60, height: 60, borderRadius: 10 },
  largeCell: { width: scaleSizeW(LARGE), alignItems: 'center' },
  largeAvatar: { ...sized(LARGE, LARGE), borderRadius: scaleSizeW(20) },
  name: {
    maxWidth: '100%',
    marginVertical: scaleSizeW(6),
    fontSize: setSpText(24),
    lineHeight: setSpText(34),
    color: colors.strong,
  },
  white: { color: colors.onMain },
  pill: {
    maxWidth: 68,
    height: scaleSizeW(28),
    paddingHorizontal: scaleSizeW(12),
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: '#ff956b',
  },
  doing: { fontSize: setSpText(18), lineHeight: scaleSizeW(28), color: colors.onMain },
  badge: { position: 'absolute', right: 0, bottom: 8, alignItems: 'center', justifyContent: 'center' },
  badgeGlyph: { fontFamily: 'iconfont', fontSize: 11 },
  badgeText: { position: 'absolute', fontSize: 8, color: colors.onMain },
});
