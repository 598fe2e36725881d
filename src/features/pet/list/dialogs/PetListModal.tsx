/*
 * Shows a dialog in which the user marks one pet and then confirms it for a fusion, a speed card
 * or an experience card. The exported component supplies the frame and forwards the remaining
 * props to an inner one, which pages through `petFuseList` in the store and renders the rows. A
 * tap on a row records the pet's id both in local state and in the store, and the button then
 * hands the matching record to `confirmFunc`. Nothing here closes the dialog after confirming;
 * that is left to the owner of `visible`.
 */
import { memo, useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { PillButton } from '@/ui/controls/PillButton';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { useEvent } from '@/ui/hooks/useEvent';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, gradients, textStyles } from '@/ui/theme/theme';
import { CornerTag } from '../../parts/CornerTag';
import { DottedLine } from '../../parts/DottedLine';
import { DialogCard, PetDialog } from '../../parts/dialogFrames';
import { PetInfoComponet } from '../../parts/PetInfoComponet';
import { NoPetFace } from '../../parts/PetPage';
import { explainsLevel } from '../../parts/PetStats';
import type { PetInfo } from '../../state/PetInfo';
import { changePetChecked } from '../../state/petActions';
import { getPetOptFuseList, pagesOf } from '../../state/petRequests';

/**
 * Texts for each use of the picker; the keys double as the allowed values of `mode`, so a new use
 * starts with an entry here.
 */
const modes = {
  fuse: { title: '融合宠物', note: '融合的宠物卡会增加对应宠物的经验值和人气值', button: '融合' },
  speed: { title: '加速卡', note: '选择一只宠物使用成长提速卡', button: '确定' },
  experience: { title: '经验卡', note: '选择一只宠物使用经验翻倍卡', button: '确定' },
};

interface PickerProps {
  mode: keyof typeof modes;
  confirmFunc: (pet: PetInfo) => void;
  onClose: () => void;
}

/** Picks the pet that a card goes to. */
export function PetListModal({
  visible,
  isBusy,
  onAnimationEnd,
  ...picker
}: PickerProps & { visible: boolean; isBusy: boolean; onAnimationEnd: () => void }) {
  return (
    <PetDialog visible={visible} isBusy={isBusy} onClose={picker.onClose} onAnimationEnd={onAnimationEnd}>
      <Picker {...picker} />
    </PetDialog>
  );
}

function Picker({ mode, confirmFunc, onClose }: PickerProps) {
  const dispatch = useAppDispatch();
  const pets = useAppSelector((state) => state.pet.get('petFuseList'));
  // Both the request flag and the paging key follow `mode`: 'speed' asks with true, the two others
  // with false.
  const paging = usePaging({
    ...pagesOf('petFuseList', (page) => getPetOptFuseList(page, mode === 'speed')),
    key: mode,
  });
  // The mark in the list does not outlast a reload.
  const [chosenId, setChosenId] = useState('');
  // Looked up in the current rows on each render, so a pet that is no longer among them gives
  // undefined and disables the button, even though `chosenId` still holds its id.
  const chosen = pets.find(({ _id }) => _id === chosenId);

  // The local id picks the pet to confirm, while the dispatch passes the same id to the store,
  // whose rows carry their own `checked` field.
  const check = useEvent(({ _id }: PetInfo) => {
    setChosenId(_id);
    dispatch(changePetChecked({ pet_id: _id }));
  });
  // Depends on `chosenId`, so a new choice yields a new function and the rows get a fresh
  // `isChosen`; since `PickerRow` is memoized, only rows whose props changed render again.
  const renderRow = useCallback(
    (pet: PetInfo) => <PickerRow pet={pet} isChosen={pet._id === chosenId} onPress={check} />,
    [chosenId],
  );

  const { title, note, button } = modes[mode];
  return (
    <DialogCard width={690} style={styles.card}>
      <GradientView colorsArray={gradients.main} style={styles.band}>
        <Text style={[textStyles.title, styles.onBand]}>{tranlationText(title)}</Text>
        <Text style={[textStyles.note, styles.onBand]}>{tranlationText(note)}</Text>
        <GlyphButton
          glyph={iconGlyphs.close}
          label="关闭"
          size={32}
          color={colors.onMain}
          onPress={() => onClose()}
          style={styles.close}
        />
      </GradientView>
      <PagedList rows={pets} renderRow={renderRow} paging={paging} footer={null} empty={<NoPetFace />} />
      {pets.size > 0 ? (
        <PillButton
          text={button}
          disabled={!chosen}
          quiet={!chosen}
          disabledOpacity={1}
          onPress={() => chosen && confirmFunc(chosen)}
          style={styles.button}
        />
      ) : null}
    </DialogCard>
  );
}

interface PickerRowProps {
  pet: PetInfo;
  isChosen: boolean;
  onPress: (pet: PetInfo) => void;
}

const PickerRow = memo(function PickerRow({ pet, isChosen, onPress }: PickerRowProps) {
  // Either source is enough: the local id still marks the pet after a reload has brought rows
  // without `checked`.
  const isMarked = isChosen || pet.checked;
  const spoken = { accessibilityRole: 'radio', 'aria-checked': isMarked } as const;
  const { row, words } = rowAndWords(explainsLevel(pet), spoken);
  return (
    <Pressable {...row} onPress={() => onPress(pet)} style={isMarked && styles.marked}>
      <PetInfoComponet petInfo={pet} displayGift={false} displaySignature={false} words={words} />
      <DottedLine lineWidth={scaleSizeW(690)} />
      {pet.enable ? <CornerTag kind="shown" /> : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { height: scaleSizeW(970) },
  band: { height: scaleSizeW(140), alignItems: 'center', justifyContent: 'center' },
  onBand: { color: colors.onMain },
  close: { position: 'absolute', top: 0, right: 0, padding: scaleSizeW(24) },
  marked: { backgroundColor: '#E6E0FF' },
  button: {
    width: scaleSizeW(400),
    height: scaleSizeW(80),
    alignSelf: 'center',
    marginVertical: scaleSizeW(24),
  },
});
