import { type Ref, useRef } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { colors, shadows, textStyles } from '@/ui/theme/theme';
import type { RecruitOffer } from '../state/participation';
import { RecruitCard } from './RecruitCard';
import { RoleTick } from './RoleTick';

interface SignUpProps {
  /** The roles that the activity looks for. */
  recruitTypes?: readonly string[] | null;
  confirmFunc: (offer: RecruitOffer) => void;
  cancelFunc: () => void;
}

interface ApplyRecruitModalProps extends SignUpProps {
  visible?: boolean;
  isBusy?: boolean;
  onAnimationEnd?: (shown: boolean) => void;
}

const MAX_COMMENT = 30;
const LIMIT_TEXT = '最多可输入30个字符';

export function objectionTo({ type, comment }: RecruitOffer): string | null {
  if (!type) return '请选择招募人员';
  if (!comment) return '请填写招募简介';
  return comment.length > MAX_COMMENT ? LIMIT_TEXT : null;
}

/** Asks in which role somebody offers help with an activity. Its owner closes it. */
export function ApplyRecruitModal({ visible, isBusy, onAnimationEnd, ...form }: ApplyRecruitModalProps) {
  const field = useRef<TextFieldHandle>(null);
  return (
    <KeyboardDialog
      visible={visible}
      isBusy={isBusy}
      firstField={field}
      onAnimationEnd={onAnimationEnd}
      onClose={Keyboard.dismiss}
      wrapStyle={styles.clear}
    >
      <SignUpForm {...form} field={field} />
    </KeyboardDialog>
  );
}

function SignUpForm({
  recruitTypes,
  confirmFunc,
  cancelFunc,
  field,
}: SignUpProps & { field: Ref<TextFieldHandle> }) {
  const recruitMap = useAppSelector(({ activity }) => activity.recruitMap);
  const [currentRecruitType, setRecruitType] = useKeptState('type', '');
  const [comment, setComment] = useKeptState('comment', '');
  const roles = [recruitTypes].flat().flatMap((type) => recruitMap.get(type ?? '') ?? []);

  const cancel = () => {
    Keyboard.dismiss();
    cancelFunc();
  };
  const confirm = () => {
    Keyboard.dismiss();
    const offer = { type: currentRecruitType, comment };
    const objection = objectionTo(offer);
    if (objection) toast(objection);
    else confirmFunc(offer);
  };
  return (
    <View>
      <RecruitCard title="报名招募" onCancel={cancel} onConfirm={confirm} style={styles.card}>
        <Text style={styles.prompt}>{tranlationText('请选择身份并简单介绍下您能为发起者提供什么帮助')}</Text>
        <View style={styles.roles}>
          {roles.map(({ type, title }) => (
            <RoleTick
              key={type}
              role="radio"
              title={title}
              isChosen={type === currentRecruitType}
              onPress={() => setRecruitType(type === currentRecruitType ? '' : type)}
            />
          ))}
        </View>
        <TextField
          ref={field}
          multiline
          value={comment}
          onChangeText={setComment}
          placeholder={recruitMap.get(currentRecruitType)?.placeholder ?? tranlationText(LIMIT_TEXT)}
          placeholderTextColor={colors.quiet}
          style={styles.field}
        />
      </RecruitCard>
    </View>
  );
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  card: { height: scaleSizeW(536), ...shadows.undimmed },
  prompt: { ...textStyles.note, width: scaleSizeW(560), textAlign: 'center', color: colors.secondary },
  roles: { flexDirection: 'row', gap: scaleSizeW(26) },
  field: {
    width: scaleSizeW(550),
    height: scaleSizeW(150),
    padding: scaleSizeW(18),
    borderRadius: scaleSizeW(14),
    fontSize: setSpText(26),
    textAlignVertical: 'top',
    color: colors.text,
    backgroundColor: colors.page,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
