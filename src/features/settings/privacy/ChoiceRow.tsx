/*
 * Draws one privacy or room setting as a label above a pair of radio options, with an optional
 * example that unfolds below. The chosen option is not kept here: a press goes up through
 * `onChoose` with the row's key, and the new choice comes back as `isFirstChosen`. The one piece
 * of local state is whether the example is open. Texts in the row data are untranslated keys and
 * are translated while rendering.
 */
import { memo, useState } from 'react';
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import type { PrivacyRow } from './privacyRows';

interface ChoiceRowProps {
  row: PrivacyRow;
  /**
   * One boolean is enough for two options: false means that the second one is chosen, not that
   * nothing is.
   */
  isFirstChosen: boolean;
  /** Shows neither option as chosen. */
  disabled: boolean;
  /**
   * Told the option pressed, even if it is already the chosen one; it is not a toggle.
   */
  onChoose: (key: string, isFirst: boolean) => void;
}

/**
 * The memo spares the other rows a render when one choice changes. That holds while `row` and
 * `onChoose` keep their identity, so the caller must not pass a new function or a rebuilt row at
 * each render.
 */
export const ChoiceRow = memo(function ChoiceRow({ row, isFirstChosen, disabled, onChoose }: ChoiceRowProps) {
  const [showsExample, setShowsExample] = useState(false);
  return (
    <View testID={`privacy-${row.key}`} style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.label}>{tranlationText(row.label)}</Text>
        {row.example ? (
          <Pressable accessibilityRole="button" hitSlop={12} onPress={() => setShowsExample(!showsExample)}>
            <Text style={styles.link}>{tranlationText('说明')}</Text>
          </Pressable>
        ) : null}
      </View>
      <View accessibilityRole="radiogroup" style={styles.line}>
        {row.options.map((text, place) => {
          // Position carries the meaning: the first text in `options` is what `isFirst` stands for
          // up to the saved mask, so swapping two texts would turn the setting round.
          const isFirst = place === 0;
          // With `isFirstChosen` false, place 0 gives true === false and stays unmarked, while
          // place 1 gives false === false and is marked. A disabled row marks neither.
          const isChosen = !disabled && isFirst === isFirstChosen;
          return (
            <Pressable
              key={text}
              accessibilityRole="radio"
              accessibilityLabel={tranlationText(text)}
              aria-checked={isChosen}
              disabled={disabled}
              onPress={() => onChoose(row.key, isFirst)}
              style={[styles.option, { flex: isFirst ? 4 : 3 }]}
            >
              <View style={styles.mark}>
                <Text style={[styles.ring, isChosen && styles.chosenRing]}>{iconGlyphs.notChosen}</Text>
                {isChosen ? <Text style={styles.disc}>{iconGlyphs.disc}</Text> : null}
              </View>
              <Text style={[styles.text, isChosen && styles.chosenText]}>{tranlationText(text)}</Text>
            </Pressable>
          );
        })}
      </View>
      {row.example && showsExample ? <Example {...row.example} /> : null}
    </View>
  );
});

/**
 * Shows how a gift banner looks to others with the name hidden. The gift's name is nested in the
 * line's Text, so both share a single line and are cut together.
 */
function Example({ caption, line }: { caption: string; line: string }) {
  return (
    <View style={styles.example}>
      <Text style={textStyles.note}>{tranlationText(caption)}</Text>
      <ImageBackground source={require('@assets/img/ic_display_gift_article.png')} style={styles.banner}>
        <Text numberOfLines={1} style={styles.sample}>
          {tranlationText(line)}
          <Text style={styles.gift}>{tranlationText('  幸福火箭')}</Text>
        </Text>
      </ImageBackground>
    </View>
  );
}

/**
 * The banner's sizes all hang on this height, which keeps its proportions on any screen: a window
 * 400 wide gives a height of 60, a width of 336 and a left padding of 66.
 */
const BANNER_HEIGHT = WINDOW_WIDTH * 0.15;

const styles = StyleSheet.create({
  row: {
    marginHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(24),
    paddingBottom: scaleSizeW(8),
    borderBottomWidth: ONE_PIXEL_HEIGHT,
    borderBottomColor: colors.line,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { ...textStyles.body, flex: 1, fontWeight: '500', color: colors.strong },
  link: { ...textStyles.note, color: colors.deep, textDecorationLine: 'underline' },
  option: { height: scaleSizeW(76), flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(12) },
  mark: { alignItems: 'center', justifyContent: 'center' },
  ring: { fontFamily: 'iconfont', fontSize: setSpText(38), color: colors.quiet },
  chosenRing: { color: colors.main },
  disc: { position: 'absolute', fontFamily: 'iconfont', fontSize: setSpText(20), color: colors.main },
  text: { ...textStyles.body, color: colors.quiet },
  chosenText: { color: colors.text },
  example: { paddingBottom: scaleSizeW(16), gap: scaleSizeW(8) },
  banner: {
    width: BANNER_HEIGHT * 5.6,
    height: BANNER_HEIGHT,
    paddingLeft: BANNER_HEIGHT * 1.1,
    justifyContent: 'center',
  },
  sample: { fontSize: setSpText(26), fontWeight: '500', color: '#fff' },
  gift: { color: '#FFE98A' },
});
