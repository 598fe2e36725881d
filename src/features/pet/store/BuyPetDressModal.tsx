/*
 * Shows the purchase dialog for one product and reports the chosen count. The caller owns
 * `dressInfo`, which opens and closes the dialog, while `Purchase` owns the count. Confirming or
 * cancelling puts the keyboard away and calls back; nothing here closes the dialog, so the caller
 * has to clear `dressInfo`.
 */
import { type ReactNode, useState } from 'react';
import { ImageBackground, Keyboard, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { colors, textStyles } from '@/ui/theme/theme';
import { CountField } from '../parts/CountField';
import type { Count } from '../parts/countRules';
import { DialogCard, FieldDialog } from '../parts/dialogFrames';
import type { PetProductInfo } from '../state/petItems';
import { currencyOf } from './ProductsPage';

const MAX_COUNT = 20;
/**
 * The keys are the problem names that `CountField` reports, so `onProblem` can look its text up
 * directly.
 */
const problems = { zero: '数值不可为0', over: '您输入的数量超过最大值' };

interface PurchaseProps {
  /** The view of the pet that tries decorations on. */
  pet: ReactNode;
  /**
   * Called only with a count other than 0.
   */
  confirmFunc: (count: number) => void;
  cancelFunc: () => void;
}

interface BuyPetDressModalProps extends PurchaseProps {
  /** The dialog is open while there is one. */
  dressInfo: PetProductInfo | null;
  onAnimationEnd: (shown: boolean) => void;
}

/** A product, and how many of it to buy. */
export function BuyPetDressModal({ dressInfo, onAnimationEnd, ...purchase }: BuyPetDressModalProps) {
  // The key gives another product a fresh `Purchase`, and clearing `dressInfo` removes it, so a
  // count typed earlier never carries over: the next opening starts at 1 again.
  return (
    <FieldDialog visible={dressInfo !== null} onAnimationEnd={onAnimationEnd}>
      {dressInfo ? <Purchase key={dressInfo.skin_type} product={dressInfo} {...purchase} /> : null}
    </FieldDialog>
  );
}

function Purchase({ product, pet, confirmFunc, cancelFunc }: PurchaseProps & { product: PetProductInfo }) {
  // The count can be falsy while the user types; the total is then left blank and buying is
  // refused.
  const [number, setNumber] = useState<Count>(1);
  const { title, category, level, days, introduce, price } = product;
  // Decorations show the pet's stage and the level needed to wear them; other products skip both.
  const isDecor = category === 'decor';

  const buy = () => {
    Keyboard.dismiss();
    // A count of 3 is passed on, whereas 0 only brings up the message and leaves the dialog as it
    // is.
    if (number) confirmFunc(number);
    else toast(problems.zero);
  };
  const cancel = () => {
    Keyboard.dismiss();
    cancelFunc();
  };

  return (
    <DialogCard width={670}>
      {isDecor ? (
        <ImageBackground source={require('@assets/img/pet/dress_bg_small.png')} style={styles.stage}>
          {pet}
        </ImageBackground>
      ) : null}
      <View style={styles.body}>
        <Text style={textStyles.title}>{tranlationText(title)}</Text>
        <View style={styles.facts}>
          {isDecor ? <Text style={styles.fact}>{tranlationText(`佩戴等级：${level}`)}</Text> : null}
          {days ? <Text style={styles.fact}>{tranlationText(`使用天数：${days} 天`)}</Text> : null}
        </View>
        {introduce ? (
          <Text style={styles.effect}>
            {tranlationText(`${isDecor ? '特殊效果' : '使用效果'}：\n${introduce}`)}
          </Text>
        ) : null}
        <View style={styles.countRow}>
          <Text numberOfLines={1} style={styles.total}>
            {number ? tranlationText(`共${number * price}${currencyOf(product)}`) : ''}
          </Text>
          <CountField
            keepsZeros
            count={number}
            limit={MAX_COUNT}
            onChange={setNumber}
            onProblem={(problem) => toast(problems[problem])}
          />
        </View>
        <DialogButtons confirmText="购买" onCancel={cancel} onConfirm={buy} />
      </View>
    </DialogCard>
  );
}

/**
 * The stage repeats the 670 given to `DialogCard`, so the two need to change together for the
 * picture to fit the card.
 */
const styles = StyleSheet.create({
  stage: { width: scaleSizeW(670), height: scaleSizeW(314), alignItems: 'center', justifyContent: 'center' },
  body: { padding: scaleSizeW(40) },
  facts: { flexDirection: 'row', gap: scaleSizeW(32) },
  fact: { ...textStyles.note, marginTop: scaleSizeW(8), color: colors.secondary },
  effect: { ...textStyles.body, marginTop: scaleSizeW(16) },
  countRow: { marginTop: scaleSizeW(28), flexDirection: 'row', alignItems: 'center' },
  total: { ...textStyles.title, flex: 1, color: colors.deep },
});
