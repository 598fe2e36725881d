import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { listOf, showedTo } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { BLOCK_GAP, column } from './layout';

export function TopicChips({ moment, onPress }: { moment: Moment; onPress: (name: string) => void }) {
  const names = listOf(moment.subjects).flatMap((topic) =>
    topic?.status === 1 && topic.name ? [topic.name] : [],
  );
  if (names.length === 0) return null;
  return (
    <View style={[column.text, styles.chips]}>
      {names.map((name, place) => (
        <Pressable key={place} accessibilityRole="button" onPress={() => onPress(name)} style={styles.chip}>
          <Image source={require('@assets/img/square/hashtag.png')} style={styles.hashtag} />
          <Text numberOfLines={1} style={styles.chipText}>
            {name}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

export function PositionLine({ moment }: { moment: Moment }) {
  return moment.location?.l ? <NoteLine glyph={iconGlyphs.place} text={moment.location.l} /> : null;
}

/** Ends the cell on a post's own page. */
export function VisibilityLine({ moment }: { moment: Moment }) {
  const shown = moment.showed?.showed_to;
  const text = shown === showedTo.author ? '仅自己可见' : shown === showedTo.friends ? '仅好友可见' : '';
  return (
    <View style={styles.end}>
      {text ? <NoteLine glyph={iconGlyphs.visibility} text={tranlationText(text)} /> : null}
    </View>
  );
}

function NoteLine({ glyph, text }: { glyph: string; text: string }) {
  return (
    <View style={[column.block, styles.line]}>
      <Text style={styles.glyph}>{glyph}</Text>
      <Text numberOfLines={1} style={styles.note}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { marginTop: BLOCK_GAP, flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(12) },
  chip: {
    maxWidth: '100%',
    height: scaleSizeW(46),
    paddingLeft: scaleSizeW(10),
    paddingRight: scaleSizeW(18),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.soft,
  },
  hashtag: { width: scaleSizeW(28), height: scaleSizeW(28), marginRight: scaleSizeW(8) },
  chipText: { flexShrink: 1, fontSize: setSpText(24), color: colors.deep },
  line: { flexDirection: 'row', alignItems: 'center' },
  glyph: { marginRight: scaleSizeW(6), fontFamily: 'iconfont', fontSize: setSpText(26), color: colors.quiet },
  note: { ...textStyles.note, maxWidth: WINDOW_WIDTH * 0.7 },
  end: { paddingBottom: BLOCK_GAP },
});
