/*
 * Shows a tapped dress card in a dialog with its level, its days and one confirm button, and
 * reports the user's choice through onClick. What confirming means is decided by confirmOutcome;
 * the dialog itself only remembers whether it is asking about a merge. A duplicate of the worn
 * dress swaps the details for that question, and a card above the pet's level leads to a toast
 * with the dialog left open. The parent closes the dialog by passing a null card.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { DialogCard, PetDialog } from '../parts/dialogFrames';
import { PetPicture } from '../parts/PetPicture';
import type { PetProductInfo } from '../state/petItems';
import { confirmOutcome, type DressedPet, isTakenOff } from './dressRules';

/**
 * Wearing, taking off and activating share dressAction; the card's own state tells them apart.
 */
export type DressChoice = 'cancel' | 'dressAction' | 'dressMerge';

interface DressProps {
  currentPetInfo: DressedPet;
  /** What the pet wears of the same main type. */
  activePetDress: PetProductInfo | undefined;
  /**
   * Not called for a card above the pet's level, nor when the merge question comes up.
   */
  onClick: (choice: DressChoice) => void;
}

/** A dress card with the one thing that can be done with it; open while there is a card. */
export function PetDressModal({ dressInfo, ...props }: DressProps & { dressInfo: PetProductInfo | null }) {
  // The details are keyed by card and unmounted when there is none, so a newly opened card does
  // not start at the merge question left by an earlier one.
  return (
    <PetDialog visible={dressInfo !== null}>
      {dressInfo ? <DressDetails key={dressInfo._id} card={dressInfo} {...props} /> : null}
    </PetDialog>
  );
}

function DressDetails({
  card,
  currentPetInfo,
  activePetDress,
  onClick,
}: DressProps & { card: PetProductInfo }) {
  const [asksToMerge, setAsksToMerge] = useState(false);
  // Cancelling the merge question ends the whole dialog too; it does not lead back to the details.
  const cancel = () => onClick('cancel');
  if (asksToMerge) {
    return (
      <DialogCard width={670} style={styles.card}>
        <Text style={styles.question}>{tranlationText('与已穿戴的装扮相同，是否增加使用时间？')}</Text>
        <DialogButtons onCancel={cancel} onConfirm={() => onClick('dressMerge')} />
      </DialogCard>
    );
  }

  const confirm = () => {
    const outcome = confirmOutcome(card, currentPetInfo, activePetDress);
    // A pet of level 2 with a card of level 5 ends here, unless the card is being taken off, which
    // skips the level check.
    if (outcome === 'levelTooLow') toast('当前宠物佩戴等级不足');
    else if (outcome === 'dressMerge') setAsksToMerge(true);
    else onClick('dressAction');
  };
  const isActive = card.list_type === 'active';
  // An active card worn by another pet also reads 卸下, since any wearer counts. The text is used
  // for active cards only; others offer 激活.
  const wearText = isTakenOff(card) ? '卸下' : '穿戴';
  // An active card shows left_days in the danger colour. Other cards show days, the time they
  // would give, and the false style is ignored by React Native.
  return (
    <DialogCard width={670} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.picture}>
          <PetPicture uri={card.img} width={110} thumbnail={100} />
        </View>
        <View style={styles.column}>
          <Text style={textStyles.title}>{tranlationText(card.title)}</Text>
          <View style={styles.facts}>
            <Text style={styles.fact}>{`${tranlationText('佩戴等级：')}${card.level}`}</Text>
            <Text style={styles.fact}>
              {tranlationText(isActive ? '剩余天数：' : '使用天数：')}
              <Text style={isActive && styles.daysLeft}>
                {tranlationText(`${isActive ? card.left_days : card.days} 天`)}
              </Text>
            </Text>
          </View>
        </View>
      </View>
      {card.introduce ? (
        <Text style={styles.dressInstruction}>{tranlationText(`特殊效果：\n${card.introduce}`)}</Text>
      ) : null}
      {card.list_type === 'unused' ? (
        <Text style={styles.note}>{tranlationText('当前装扮为礼物卡，激活将默认为赠送给自己并使用')}</Text>
      ) : null}
      <DialogButtons confirmText={isActive ? wearText : '激活'} onCancel={cancel} onConfirm={confirm} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { padding: scaleSizeW(40) },
  question: { ...textStyles.name, marginVertical: scaleSizeW(24), textAlign: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(24) },
  picture: { padding: scaleSizeW(12), borderRadius: radii.medium, backgroundColor: colors.soft },
  column: { flex: 1 },
  facts: { marginTop: scaleSizeW(10), flexDirection: 'row', gap: scaleSizeW(24) },
  fact: { ...textStyles.note, color: colors.secondary },
  daysLeft: { color: colors.danger },
  dressInstruction: { ...textStyles.body, marginTop: scaleSizeW(24) },
  note: { ...textStyles.note, marginTop: scaleSizeW(20) },
});
