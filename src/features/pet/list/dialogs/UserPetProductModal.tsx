/*
 * Shows one item of the pack in a dialog: its picture, its effect if there is a description, and
 * buttons that depend on the item's type. Speed and experience cards get a pair of buttons, one of
 * which passes the item to `confirmFunc`; other items get a single button that calls `cancelFunc`.
 * The component keeps no state, so the owner opens and closes it through `dressInfo`.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { textStyles } from '@/ui/theme/theme';
import { DialogCard, PetDialog } from '../../parts/dialogFrames';
import { PetPicture } from '../../parts/PetPicture';
import type { PetProductInfo } from '../../state/petItems';
import { EXP_CARD, SPEED_CARD } from '../../state/petRules';

interface UserPetProductModalProps {
  /** The dialog is open while there is one. */
  dressInfo: PetProductInfo | undefined;
  /**
   * Called only for the two usable types, with the item shown.
   */
  confirmFunc: (item: PetProductInfo) => void;
  /**
   * Serves both the cancel button of a usable card and the lone button of another item; the owner
   * has to clear `dressInfo` for the dialog to go.
   */
  cancelFunc: () => void;
}

/** An item of the pack and what it does; the two kinds of card can be used from here. */
export function UserPetProductModal({ dressInfo: item, confirmFunc, cancelFunc }: UserPetProductModalProps) {
  // False while there is no item, as `item?.skin_type` is then undefined. It also gates the gift
  // note, so a 'send' item of another type shows none.
  const isUsable = item?.skin_type === SPEED_CARD || item?.skin_type === EXP_CARD;
  return (
    <PetDialog visible={Boolean(item)}>
      {item ? (
        <DialogCard width={670} style={styles.card}>
          <PetPicture
            uri={item.img}
            width={335}
            height={427}
            thumbnail={[200, 258]}
            jpg
            style={styles.picture}
          />
          {item.introduce ? (
            <Text style={textStyles.body}>{tranlationText(`道具效果：\n${item.introduce}`)}</Text>
          ) : null}
          {isUsable && item.use_type === 'send' ? (
            <Text style={styles.note}>
              {tranlationText('当前卡片为礼物卡，使用将默认为赠送给自己并使用')}
            </Text>
          ) : null}
          {isUsable ? (
            <DialogButtons confirmText="使用" onCancel={cancelFunc} onConfirm={() => confirmFunc(item)} />
          ) : (
            <PillButton text="确定" onPress={cancelFunc} style={styles.button} />
          )}
        </DialogCard>
      ) : null}
    </PetDialog>
  );
}

const styles = StyleSheet.create({
  card: { padding: scaleSizeW(40), paddingTop: scaleSizeW(20) },
  picture: { alignSelf: 'center' },
  note: { ...textStyles.note, marginTop: scaleSizeW(12) },
  button: { width: scaleSizeW(400), height: scaleSizeW(80), alignSelf: 'center', marginTop: scaleSizeW(32) },
});
