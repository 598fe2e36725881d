import { memo } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import type { Subject } from '@/features/square/state/records';
import { ImageBackgroundCache } from '@/ui/pictures/ImageBackgroundCache';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, GREY_COLOR_11, radii } from '@/ui/theme/theme';

interface SubjectTileProps {
  subject: Subject;
  onPress: (subject: Subject) => void;
  /** With it, the tile wears a badge that removes it. */
  onRemove?: (subject: Subject) => void;
}

export const SubjectTile = memo(function SubjectTile({ subject, onPress, onRemove }: SubjectTileProps) {
  const address = subject.img1_url || subject.img_tmp_url;
  return (
    <View style={styles.tile}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => onPress(subject)}>
        {address ? (
          <ImageBackgroundCache
            source={{ uri: updateImageWithLimit(address, 200, 200) }}
            resizeMode="cover"
            style={styles.picture}
          />
        ) : (
          <View style={[styles.picture, styles.blank]}>
            <Text style={styles.glyph}>{iconGlyphs.topic}</Text>
          </View>
        )}
        <Text numberOfLines={1} style={styles.name}>
          {subject.name}
        </Text>
      </TouchableOpacity>
      {onRemove ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${tranlationText('删除')}${subject.name}`}
          onPress={() => pressInPlace(() => onRemove(subject))}
          style={styles.remove}
        >
          <Image source={require('@assets/img/moment/remove.png')} style={styles.badge} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
});

export function MoreSubjectsTile({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.tile, styles.moreTile]}
    >
      <ImageBackgroundCache
        source={require('@assets/img/moment/subscribe.png')}
        resizeMode="cover"
        style={styles.picture}
      >
        <Text style={styles.more}>{tranlationText('更多')}</Text>
      </ImageBackgroundCache>
    </TouchableOpacity>
  );
}

const SIDE = scaleSizeW(130);

const styles = StyleSheet.create({
  tile: { paddingHorizontal: scaleSizeW(8), paddingTop: scaleSizeW(12) },
  moreTile: { paddingHorizontal: scaleSizeW(5) },
  picture: {
    width: SIDE,
    height: SIDE,
    marginBottom: scaleSizeW(10),
    borderRadius: radii.medium,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.placeholder,
  },
  blank: { backgroundColor: GREY_COLOR_11 },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(68), color: '#fff' },
  name: {
    width: SIDE,
    fontSize: setSpText(20),
    lineHeight: setSpText(26),
    textAlign: 'center',
    color: colors.text,
  },
  more: { fontSize: setSpText(24), fontWeight: '500', color: '#fff' },
  remove: {
    position: 'absolute',
    top: scaleSizeW(2),
    right: scaleSizeW(2),
    width: scaleSizeW(40),
    height: scaleSizeW(40),
    alignItems: 'flex-end',
  },
  badge: { width: scaleSizeW(30), height: scaleSizeW(30) },
});
