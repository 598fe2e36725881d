/*
 * Draws one search result as a pressable row with picture, name, ID and a glyph in the corner,
 * plus a button or, once done, the same words as plain text. `describeResult` derives all of this
 * from the result and the user, so the row has no state of its own. Taps go back through `onAct`,
 * whose second argument tells the button from the row.
 */
import { memo } from 'react';
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { SignedInUser } from '@/socialData/serverUser';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, textStyles } from '@/ui/theme/theme';
import { describeResult, type SearchResult } from './results';

interface ResultRowProps {
  result: SearchResult;
  user: SignedInUser | null;
  /** The row was tapped, or its button. */
  onAct: (result: SearchResult, byButton?: boolean) => void;
}

/**
 * The memo helps only while `result`, `user` and `onAct` keep their identity; an inline `onAct`
 * would redraw each row.
 */
export const ResultRow = memo(function ResultRow({ result, user, onAct }: ResultRowProps) {
  const { source, placeholder, name, id, glyph, button, isDone } = describeResult(result, user);
  // True only while there is a button left to press. On iOS an accessible parent hides its
  // children from the screen reader, so a row with a live button needs other accessibility props
  // than a plain one.
  const { row, words } = rowAndWords(Boolean(button) && !isDone);
  // The inner Pressable takes the touch for itself, so a tap on the button calls `onAct` once,
  // with true, and not the row's handler as well.
  return (
    <Pressable {...row} onPress={() => onAct(result)} style={({ pressed }) => pressed && styles.pressed}>
      <ImageBackground source={require('@assets/img/search_request_item.png')} style={styles.row}>
        <TcImage
          source={source}
          defaultSource={placeholder}
          displayError={false}
          resizeMode="cover"
          style={styles.picture}
        />
        <View {...words} style={styles.texts}>
          <Text numberOfLines={1} style={textStyles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={textStyles.note}>{`ID: ${textOf(id)}`}</Text>
        </View>
        {button && isDone ? <Text style={styles.done}>{tranlationText(button)}</Text> : null}
        {button && !isDone ? (
          <Pressable
            accessibilityRole="button"
            onPress={() => onAct(result, true)}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <ImageBackground source={require('@assets/img/search_request_item_bt.png')} style={styles.button}>
              <Text style={styles.label}>{tranlationText(button)}</Text>
            </ImageBackground>
          </Pressable>
        ) : null}
        <Text accessible={false} style={styles.glyph}>
          {glyph}
        </Text>
      </ImageBackground>
    </Pressable>
  );
});

/**
 * Half of it as radius makes a circle. In a row of 140 it leaves 24 above and below, the same as
 * the left padding.
 */
const PICTURE = scaleSizeW(92);

/**
 * Of the 690, padding takes 52, the picture 92, the button 160 and two gaps 40, which leaves 346
 * for the texts. The `done` label is as wide as the button, so the texts don't move when one
 * replaces the other. The glyph is positioned absolutely and takes no room in the row.
 */
const styles = StyleSheet.create({
  row: {
    width: scaleSizeW(690),
    height: scaleSizeW(140),
    marginBottom: scaleSizeW(16),
    paddingLeft: scaleSizeW(24),
    paddingRight: scaleSizeW(28),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scaleSizeW(20),
  },
  pressed: { opacity: 0.7 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  texts: { flex: 1 },
  button: {
    width: scaleSizeW(160),
    height: scaleSizeW(60),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: setSpText(24), fontWeight: '600', color: '#fff' },
  done: { width: scaleSizeW(160), fontSize: setSpText(24), textAlign: 'center', color: colors.quiet },
  glyph: {
    position: 'absolute',
    top: scaleSizeW(10),
    right: scaleSizeW(14),
    fontFamily: 'iconfont',
    fontSize: setSpText(24),
    color: '#B9AEF5',
  },
});
