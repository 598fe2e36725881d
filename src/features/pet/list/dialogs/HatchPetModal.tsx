/*
 * Asks for a name and a gender and passes them on with the card's id. The outer component deals
 * with visibility, the busy state and closing, and the inner form holds the two fields. Two checks
 * guard the result: the button stays disabled until both fields are filled, and the length is
 * tested only on confirming. A successful confirm does not close the dialog; that is left to
 * `confirmFunc`.
 */
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TextField } from '@/ui/controls/TextField';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { SexIcon } from '@/ui/pictures/SexIcon';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { DialogCard, FieldDialog } from '../../parts/dialogFrames';
import { genderTints } from '../../parts/PetInfoComponet';
import { PetPicture } from '../../parts/PetPicture';
import type { HatchChoice } from '../../state/petOperations';

interface HatchProps {
  /** The card's `_id`. */
  petId: string;
  avatar?: string;
  confirmFunc: (choice: HatchChoice) => void;
}

/**
 * Compared with `length`, which counts UTF-16 units: five Chinese characters fit, while an emoji
 * usually takes two or more.
 */
const MAX_NAME = 5;
/**
 * The values go into the request as they are, so 女生 is sent as 2. They start at 1 because 0 stands
 * for no choice yet.
 */
const genders = [
  { value: 1, text: '男生', backgroundColor: genderTints.male },
  { value: 2, text: '女生', backgroundColor: genderTints.female },
];

/** The name and the gender of the pet that hatches from a card. */
export function HatchPetModal({
  visible,
  isBusy,
  onClose,
  ...form
}: HatchProps & { visible: boolean; isBusy: boolean; onClose: () => void }) {
  // The keyboard goes first, so that it does not stay up over the screen once the dialog has
  // closed.
  const close = () => {
    Keyboard.dismiss();
    onClose();
  };
  return (
    <FieldDialog visible={visible} isBusy={isBusy} onClose={close}>
      <HatchForm {...form} />
    </FieldDialog>
  );
}

function HatchForm({ petId, avatar, confirmFunc }: HatchProps) {
  const [name, setName] = useKeptState('name', '');
  // 0 matches neither option, so no radio is marked, and being falsy it keeps the button disabled.
  const [gender, setGender] = useKeptState('gender', 0);

  // Choosing a gender ends the typing, so the keyboard no longer covers the confirm button.
  const choose = (value: number) => {
    Keyboard.dismiss();
    setGender(value);
  };
  const confirm = () => {
    Keyboard.dismiss();
    // An empty name cannot get here, as the button is disabled for it. A name that is too long
    // gets a toast and leaves the form as it is, ready to be shortened. The card's `_id` travels
    // as `type`: the card 'cat' hatches with type 'cat'.
    if (name.length > MAX_NAME) toast('宠物的昵称在五个字符以内');
    else confirmFunc({ gender, name, type: petId });
  };

  // The name is trimmed at every change, so ' 小橘 ' is kept as 小橘, and a name of spaces alone
  // counts as empty and cannot be confirmed. `disabledOpacity` of 1 leaves the look of the
  // disabled button to `quiet`, so it is not faded as well.
  return (
    <DialogCard width={630} style={styles.card}>
      <View style={styles.avatarView}>
        <PetPicture uri={avatar} width={130} />
      </View>
      <TextField
        value={name}
        onChangeText={(text) => setName(text.trim())}
        placeholder={tranlationText('请输入昵称')}
        placeholderTextColor={colors.quiet}
        underlineColorAndroid="transparent"
        style={styles.field}
      />
      <View style={styles.genders}>
        {genders.map(({ value, text, backgroundColor }) => (
          <Pressable
            key={value}
            accessibilityRole="radio"
            aria-checked={value === gender}
            onPress={() => choose(value)}
            style={[styles.gender, value === gender && { backgroundColor }]}
          >
            <SexIcon male={value === 1} style={styles.genderIcon} />
            <Text style={[textStyles.body, value !== gender && styles.quiet]}>{tranlationText(text)}</Text>
          </Pressable>
        ))}
      </View>
      <Text style={textStyles.note}>{tranlationText('性别选择后不可更改')}</Text>
      <PillButton
        text="确定"
        style={styles.confirm}
        disabled={!name || !gender}
        quiet={!name || !gender}
        disabledOpacity={1}
        onPress={confirm}
      />
    </DialogCard>
  );
}

/**
 * The card's height is fixed and `space-between` shares out what is left over, so a taller child
 * narrows the gaps instead of stretching the dialog. The field sets its padding to 0 because
 * Android gives text inputs some of their own, which could cut the text at this height.
 */
const styles = StyleSheet.create({
  confirm: { width: scaleSizeW(400), height: scaleSizeW(80), alignSelf: 'center' },
  card: {
    height: scaleSizeW(620),
    padding: scaleSizeW(40),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  avatarView: {
    width: scaleSizeW(160),
    height: scaleSizeW(160),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.soft,
  },
  field: {
    width: scaleSizeW(550),
    height: scaleSizeW(80),
    padding: 0,
    borderRadius: radii.medium,
    fontSize: setSpText(30),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.strong,
    backgroundColor: colors.page,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  genders: { width: scaleSizeW(550), flexDirection: 'row', gap: scaleSizeW(24) },
  gender: {
    flex: 1,
    height: scaleSizeW(80),
    borderRadius: radii.medium,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.page,
  },
  genderIcon: { width: scaleSizeW(36), height: scaleSizeW(36), marginRight: scaleSizeW(12) },
  quiet: { color: colors.quiet },
});
