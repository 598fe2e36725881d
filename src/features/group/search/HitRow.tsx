/*
 * Draws one search hit as a row with picture, name, number and, where the hit offers one, an
 * action button. The look comes from the shared describeResult, which lookOf adjusts for rooms.
 * Taps on the row and on the button both go to onAct, which can tell them apart by its second
 * argument.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { describeResult, type ResultLook, type SearchResult } from '@/features/home/shared/search/results';
import { getPackagedCover, isMiniGame } from '@/features/voiceRoom/shared/roomCover';
import type { SignedInUser } from '@/socialData/serverUser';
import { ReactButton } from '@/ui/controls/ReactButton';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, gradients, radii, textStyles } from '@/ui/theme/theme';

/**
 * Users and families keep the shared look. For a room the order of the spreads matters: the
 * packaged cover replaces fields of the same name, and the label is set last, so a room has a
 * button whatever describeResult said.
 */
function lookOf(hit: SearchResult, user: SignedInUser | null): ResultLook {
  const look = describeResult(hit, user);
  if (hit.kind !== 'room') return look;
  return {
    ...look,
    ...getPackagedCover(hit.data),
    button: isMiniGame(hit.data.level) ? '进入游戏大厅' : '进入房间',
  };
}

interface HitRowProps {
  hit: SearchResult;
  /**
   * The button passes true; a tap on the rest of the row leaves byButton undefined.
   */
  onAct: (hit: SearchResult, byButton?: boolean) => void;
}

/**
 * The memo helps only while the caller keeps the same hit and onAct; a change of the signed-in
 * user still renders the row through the selector.
 */
export const HitRow = memo(function HitRow({ hit, onAct }: HitRowProps) {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  const { source, placeholder, name, id, button, isDone } = lookOf(hit, user);
  // A button that is done is shown but disabled, so it does not count here as something to press.
  const { row, words } = rowAndWords(Boolean(button) && !isDone);
  const isRoom = hit.kind === 'room';
  return (
    <Pressable {...row} onPress={() => onAct(hit)} style={styles.row}>
      <TcImage
        source={source}
        defaultSource={placeholder}
        displayError={false}
        resizeMode="cover"
        style={[styles.picture, isRoom && styles.square]}
      />
      <View {...words} style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.name}>
          {name}
        </Text>
        <Text
          numberOfLines={1}
          style={textStyles.note}
        >{`${isRoom ? 'Room ID: ' : 'ID: '}${textOf(id)}`}</Text>
      </View>
      {button ? (
        <ReactButton
          colorsArray={isDone ? [] : gradients.main}
          noRepeatTime={0}
          disabled={isDone}
          onPress={() => onAct(hit, true)}
          style={[styles.button, { width: scaleSizeW((button.length + 2) * 24) }]}
        >
          <Text style={[textStyles.note, !isDone && styles.label]}>{tranlationText(button)}</Text>
        </ReactButton>
      ) : null}
    </Pressable>
  );
});

/**
 * The button's width is missing here because the row works it out from the label, at 24 units a
 * character with two characters to spare: four characters give (4 + 2) * 24 = 144, six give 192.
 * The picture is round by default, with 45 as half of 90; square replaces that radius for rooms.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(20), paddingVertical: scaleSizeW(16) },
  picture: { width: scaleSizeW(90), height: scaleSizeW(90), borderRadius: scaleSizeW(45) },
  square: { borderRadius: radii.small },
  texts: { flex: 1 },
  button: {
    height: scaleSizeW(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  label: { fontWeight: '600', color: colors.onMain },
});
