import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { FriendRow } from '@/socialData/types';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, gradients, radii } from '@/ui/theme/theme';
import { rowStyles } from '../shared/MessageRow';
import { TopButtonView } from './TopButtonView';

interface FriendFrameProps {
  friend: FriendRow;
  height: number;
  avatar: ReactNode;
  name: ReactNode;
  /** After the level and the pinned badge. */
  tags?: ReactNode;
  status: ReactNode;
  /** The status can be tapped by itself. */
  statusLeadsOn: boolean;
  onPress: () => void;
}

/** Six hexadecimal digits, or "" for the usual colour. */
export const vipColorOf = ({ vipInfo }: FriendRow): string => (vipInfo?.active && vipInfo.nameColor) || '';

/** What the rows of friends have in common. */
export function FriendFrame({ friend, height, avatar, name, tags, onPress, ...props }: FriendFrameProps) {
  const { row, words } = rowAndWords(props.statusLeadsOn);
  return (
    <Pressable
      {...row}
      testID="friend-row"
      onPress={onPress}
      style={({ pressed }) => [rowStyles.row, { height }, pressed && rowStyles.pressed]}
    >
      {avatar}
      <View {...words} style={rowStyles.middle}>
        <View style={[rowStyles.line, styles.names]}>
          {friend.vipInfo?.active ? <Text style={styles.vip}>{`V${friend.vipInfo.lvl ?? ''}`}</Text> : null}
          {name}
        </View>
        <View style={[rowStyles.line, styles.badges]}>
          <GradientView colorsArray={gradients.main} style={styles.level}>
            <Text style={styles.levelText}>{`LV.${friend.game?.level ?? 0}`}</Text>
          </GradientView>
          {friend.inTop === 1 ? <TopButtonView /> : null}
          {tags}
        </View>
      </View>
      {props.status}
      <View style={rowStyles.divider} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  names: { height: scaleSizeW(44) },
  badges: { height: scaleSizeW(50), overflow: 'hidden' },
  vip: {
    paddingHorizontal: scaleSizeW(8),
    borderRadius: scaleSizeW(8),
    overflow: 'hidden',
    fontSize: setSpText(20),
    lineHeight: setSpText(30),
    fontWeight: 'bold',
    color: '#FCEB3F',
    backgroundColor: '#E9331A',
  },
  level: { paddingHorizontal: scaleSizeW(12), borderRadius: radii.round },
  levelText: { fontSize: setSpText(20), lineHeight: setSpText(32), fontWeight: '600', color: colors.onMain },
});
