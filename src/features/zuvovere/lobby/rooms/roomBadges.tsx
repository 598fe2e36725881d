import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { getWolfName } from '@/core/utils/roomTypes';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useRoomTypeNames } from '@/features/voiceRoom/shared/useRoomLookups';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { Plate } from '../../parts/Plate';
import { zuvovereRoomTypeIcons } from '../lobbyImages';

interface TypeBadgeProps {
  level: string;
  childType?: string | number | null;
  /** Its size and place. */
  style: StyleProp<ViewStyle>;
}

const genericIcon = require('@assets/img/zuvovere/2.0/icon_new_common.png');

/** A pennant with the sign and the name of a room's type. */
export function TypeBadge({ level, childType, style }: TypeBadgeProps) {
  useRoomTypeNames();
  return (
    <Plate source={require('@assets/img/zuvovere/icon_wolf_type_bg.png')} style={[styles.pennant, style]}>
      <CachedImage source={zuvovereRoomTypeIcons.get(level)?.roomIcon ?? genericIcon} style={styles.sign} />
      <Text numberOfLines={3} style={styles.name}>
        {tranlationText(getWolfName(level, String(childType ?? '')))}
      </Text>
    </Plate>
  );
}

/** The lowest level of a player who may come in. */
export function LevelBadge({ level }: { level?: number }) {
  return (
    <View style={styles.levelRow}>
      <Plate source={require('@assets/img/zuvovere/levelBg.png')} style={styles.levelPlate}>
        <Text style={styles.level}>
          {`LV.${level ?? 0}`}
          <Text style={styles.above}>{tranlationText('以上')}</Text>
        </Text>
      </Plate>
      <CachedImage source={require('@assets/img/zuvovere/levelStar.png')} style={styles.star} />
    </View>
  );
}

export function InfoPill({
  ground,
  icon,
  text,
}: {
  ground: PictureSource;
  icon: PictureSource;
  text: string;
}) {
  return (
    <Plate source={ground} style={styles.pill}>
      <CachedImage source={icon} style={styles.pillIcon} />
      <Text numberOfLines={1} style={styles.pillText}>
        {text}
      </Text>
    </Plate>
  );
}

const styles = StyleSheet.create({
  pennant: { alignItems: 'center', paddingTop: scaleSizeW(12), paddingHorizontal: scaleSizeW(10) },
  sign: { width: scaleSizeW(60), height: scaleSizeW(60) },
  name: {
    fontSize: setSpText(17),
    lineHeight: setSpText(22),
    fontWeight: '600',
    textAlign: 'center',
    color: '#fff',
  },
  levelRow: { height: scaleSizeW(40), justifyContent: 'center', paddingLeft: scaleSizeW(14) },
  levelPlate: {
    height: scaleSizeW(32),
    justifyContent: 'center',
    paddingLeft: scaleSizeW(24),
    paddingRight: scaleSizeW(10),
  },
  level: { fontSize: setSpText(20), fontWeight: 'bold', color: '#4A2600' },
  above: { fontSize: setSpText(15), fontWeight: 'normal' },
  star: { position: 'absolute', left: 0, width: scaleSizeW(38), height: scaleSizeW(38) },
  pill: {
    flexShrink: 1,
    height: scaleSizeW(36),
    minWidth: scaleSizeW(146),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(6),
    paddingHorizontal: scaleSizeW(10),
  },
  pillIcon: { width: scaleSizeW(22), height: scaleSizeW(22) },
  pillText: { flexShrink: 1, fontSize: setSpText(20), color: '#fff' },
});
