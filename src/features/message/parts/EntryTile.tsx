import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RedHot } from '@/ui/controls/RedHot';
import { colors } from '@/ui/theme/theme';

interface EntryTileProps {
  picture: number;
  title: string;
  /** In points. */
  size: { width: number; height: number };
  badge?: number;
  onPress: () => void;
  /** Under the title. */
  children?: ReactNode;
}

/** A picture button above a list. */
export function EntryTile({ picture, title, size, badge, onPress, children }: EntryTileProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.75}
      onPress={onPress}
      style={[styles.tile, size]}
    >
      <Image source={picture} style={[styles.picture, size]} />
      <Text numberOfLines={1} style={styles.title}>
        {tranlationText(title)}
      </Text>
      {children}
      <RedHot number={badge} style={styles.badge} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: { paddingLeft: scaleSizeW(16), paddingTop: scaleSizeW(12) },
  picture: { position: 'absolute', top: 0, left: 0 },
  title: { fontSize: setSpText(26), lineHeight: setSpText(38), fontWeight: 'bold', color: colors.onMain },
  badge: {
    position: 'absolute',
    top: -scaleSizeW(10),
    right: -scaleSizeW(6),
    boxShadow: '0px 0px 0px 1.5px #fff',
  },
});
