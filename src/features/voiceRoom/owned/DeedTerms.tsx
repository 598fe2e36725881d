/*
 * Draws the terms of a deed's purchase or handover: what it means, how long the room is kept, the
 * price and, for a handover, the new owner. It holds no state of its own: the owner and the
 * reactions to presses come from the dialog around it, the price and the duration from the audio
 * configuration in the store. Texts pass through `tranlationText` first and get their values
 * afterwards, so the text looked up doesn't vary with the numbers.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import type { RoomUser } from '../state/roomUsersReducer';
import { RoomUserLine } from './OwnerPicker';

/**
 * `verb` and `effect` are two halves of one sentence with the room's id between them: for room
 * 123, `apply` begins 申请123房间的房契之后. The marked note about the duration follows, then `rights`.
 * Both entries need the same keys, since the component reads them without asking which kind it
 * has.
 */
const wordings = {
  apply: {
    dialogTitle: '申请房契',
    dialogConfirm: '购买',
    verb: '申请',
    effect: '房间的房契之后，房间的归属权为房契者所有',
    rights:
      '房主被其他人抢走的时候，可以进入房间拿回房主，房主可以转让房契，转让房契后房间的归属权为新的房契所有者所有。',
  },
  transfer: {
    dialogTitle: '转让房契',
    dialogConfirm: '转让',
    verb: '转让',
    effect: '房间的房契之后，新房主将拥有此房间的所有权',
    rights:
      '房主被其他人抢走的时候，可以进入房间拿回房主，新房主可以转让房契，转让房契后房间的归属权为新的房契所有者所有。',
  },
};

export interface DeedChange {
  /**
   * Follows the keys of `wordings`, so an entry added there is accepted here too. `DeedDialog`
   * treats whatever isn't "apply" as a handover and would need a case of its own for it.
   */
  dialogType: keyof typeof wordings;
  roomId: string;
}

interface DeedTermsProps extends DeedChange {
  /**
   * Null until someone is chosen, which shows the prompt instead. It has no effect for "apply",
   * where the selector isn't drawn.
   */
  newOwner: RoomUser | null;
  onChooseOwner: () => void;
  onCancel: () => void;
  /**
   * The button isn't held back when the owner or the price is missing; the caller has to check
   * both.
   */
  onConfirm: () => void;
}

/**
 * The value goes in through a function because `replace` would read signs such as `$&` in a plain
 * string as patterns. Only the first placeholder is filled. With the Chinese text, a price of 500
 * gives 花费 500钻石; null or undefined leaves the place empty.
 */
const filledIn = (text: string, value: unknown) =>
  tranlationText(text).replace('%1$s', () => String(value ?? ''));

/** What buying or handing over a deed means, and what it costs. */
export function DeedTerms(props: DeedTermsProps) {
  const { dialogType, roomId, newOwner } = props;
  // Can be missing until the configuration has loaded. The texts then show gaps, and the selector
  // draws them again once the values arrive.
  const audioConfig = useAppSelector((state) => state.checkRegisterReducer.audioConfig);
  const words = wordings[dialogType];
  // Both kinds share this layout, and the price is shown for a handover as well. The duration is a
  // `Text` inside the `Text` of the terms, so it runs on in the same paragraph and differs only in
  // colour.
  return (
    <View style={styles.panel}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text style={[textStyles.title, styles.title]}>{tranlationText(words.dialogTitle)}</Text>
        <Text style={styles.terms}>
          {`      ${tranlationText(words.verb)}${roomId}${tranlationText(words.effect)}`}
          <Text style={styles.marked}>
            {filledIn('(房间无人挂房的%1$s内房间不会消失)', audioConfig?.room_reset_duration)}
          </Text>
          {tranlationText(words.rights)}
        </Text>
        <View style={styles.price}>
          <Text style={[textStyles.name, styles.marked]}>
            {filledIn('花费 %1$s钻石', audioConfig?.room_price)}
          </Text>
          <CachedImage source={require('@assets/img/zuanshi.png')} style={styles.diamond} />
        </View>
        {dialogType === 'transfer' ? (
          <>
            <Text style={[textStyles.note, styles.label]}>{tranlationText('移交房契者')}</Text>
            <TouchableOpacity
              accessibilityRole="button"
              onPress={() => props.onChooseOwner()}
              style={styles.selector}
            >
              {newOwner ? (
                <RoomUserLine user={newOwner} size={30} />
              ) : (
                <Text style={[textStyles.body, styles.prompt]}>{tranlationText('请选择移交房契者')}</Text>
              )}
              <Text style={styles.arrow}>{iconGlyphs.arrow}</Text>
            </TouchableOpacity>
          </>
        ) : null}
        <DialogButtons
          confirmText={words.dialogConfirm}
          onCancel={props.onCancel}
          onConfirm={props.onConfirm}
        />
        <Text style={[textStyles.note, styles.note]}>
          {tranlationText('备注：可移交房契者为当前房间在线玩家')}
        </Text>
      </ScrollView>
    </View>
  );
}

/**
 * The panel is 30 narrower than the window and at least 80 lower: in a window of 375 by 667 it is
 * 345 wide and at most 587 high, and longer terms scroll inside it. These sums are done once, when
 * the module loads, so a later change of the window's size doesn't reach them.
 */
const styles = StyleSheet.create({
  panel: {
    width: WINDOW_WIDTH - 30,
    maxHeight: WINDOW_HEIGHT - 80,
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  content: { padding: scaleSizeW(40) },
  title: { marginBottom: scaleSizeW(24), fontWeight: 'bold', textAlign: 'center' },
  terms: { ...textStyles.body, lineHeight: setSpText(48) },
  marked: { color: colors.deep },
  price: {
    marginTop: scaleSizeW(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(8),
  },
  diamond: { width: scaleSizeW(36), height: scaleSizeW(36) },
  label: { marginTop: scaleSizeW(20), marginBottom: scaleSizeW(10), color: colors.secondary },
  selector: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(10),
    paddingHorizontal: scaleSizeW(20),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  prompt: { flex: 1, color: colors.quiet },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(28), color: colors.quiet },
  note: { marginTop: scaleSizeW(24), textAlign: 'center' },
});
