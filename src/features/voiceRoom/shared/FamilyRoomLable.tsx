import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TcImage } from '@/ui/pictures/TcImage';
import { radii } from '@/ui/theme/theme';

interface RoomFamilyInfo {
  image?: string;
  short_name?: string;
}

interface FamilyRoomLableProps {
  groupInfo?: RoomFamilyInfo | null;
  /** "TM" marks a room that belongs to the family. */
  displayTM?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the name; give it a greatest width. */
  textStyle?: StyleProp<TextStyle>;
  /** Without effect. */
  mini?: boolean;
}

const defaultIcon = require('@assets/img/ico_family_default.png');

/** The picture and the short name of a family. */
export function FamilyRoomLable({ groupInfo, displayTM = true, style, textStyle }: FamilyRoomLableProps) {
  if (!groupInfo) return null;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.holder}>
        <TcImage
          source={groupInfo.image ? { uri: groupInfo.image } : defaultIcon}
          defaultSource={defaultIcon}
          displayError={false}
          resizeMode="cover"
          style={styles.picture}
        />
      </View>
      <View style={styles.pill}>
        <Text numberOfLines={1} style={[styles.name, textStyle]}>
          {groupInfo.short_name ?? ''}
        </Text>
        {displayTM ? <Text style={styles.mark}>TM</Text> : null}
      </View>
    </View>
  );
}

interface RoomFamilyBadgeProps {
  room: { grp_info?: RoomFamilyInfo | null; owner_grp_info?: RoomFamilyInfo | null };
  /** Of the name, in design units. */
  maxWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** The room's family with "TM", else its owner's without, else nothing. */
export function RoomFamilyBadge({ room, maxWidth = 160, style }: RoomFamilyBadgeProps) {
  return (
    <FamilyRoomLable
      groupInfo={room.grp_info || room.owner_grp_info}
      displayTM={!!room.grp_info}
      style={style}
      textStyle={{ maxWidth: scaleSizeW(maxWidth) }}
    />
  );
}

const tint = 'rgba(124, 110, 251, 0.86)';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  holder: {
    zIndex: 1,
    width: scaleSizeW(36),
    height: scaleSizeW(36),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tint,
  },
  picture: { width: scaleSizeW(26), height: scaleSizeW(26), borderRadius: radii.round },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSizeW(30),
    minWidth: scaleSizeW(90),
    marginLeft: -scaleSizeW(24),
    paddingLeft: scaleSizeW(28),
    paddingRight: scaleSizeW(12),
    borderRadius: radii.round,
    backgroundColor: tint,
  },
  name: { fontSize: setSpText(20), color: '#fff' },
  mark: {
    alignSelf: 'flex-start',
    marginLeft: scaleSizeW(2),
    fontSize: setSpText(12),
    lineHeight: setSpText(20),
    fontWeight: 'bold',
    color: '#FFE86B',
  },
});
