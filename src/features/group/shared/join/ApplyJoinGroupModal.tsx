/*
 * Asks for a reason and sends it as a request to join the given family. A confirmed reason is
 * trimmed and checked before anything is dispatched, and only a successful answer closes the
 * dialog from here. The text lives in local state until the closing animation has ended, so a
 * refused request leaves it ready for another try. Throttle and request key together keep repeated
 * taps from sending twice.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { callOnce } from '@/core/api/callOnce';
import { useIsRunning } from '@/core/api/useIsRunning';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TextField, type TextFieldHandle } from '@/ui/controls/TextField';
import { SplitButtons } from '@/ui/dialog/SplitButtons';
import { TcModal } from '@/ui/dialog/TcModal';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, dimmingMask, radii, textStyles } from '@/ui/theme/theme';

/**
 * Merged into the app's global Endpoints interface, which ties this path to the shape of its body.
 */
declare global {
  interface Endpoints {
    '/group/member/join_v2': { body: { reason: string; group_id?: string } };
  }
}

const LENGTH_HINT = '请输入10-100字的家族申请理由';
/**
 * Both limits are inclusive and apply to the trimmed text. They count UTF-16 units, so many emoji
 * count as two. LENGTH_HINT repeats the numbers and must change with them.
 */
const SHORTEST = 10;
const LONGEST = 100;
/**
 * In milliseconds. It only covers quick double taps; a slower answer is covered by the request
 * key.
 */
const TAP_INTERVAL = 500;

export interface ApplyJoinGroupModalProps {
  /** The family applied to. */
  groupData?: { _id?: string; image?: string; level?: number | string; [field: string]: unknown } | null;
  dispatch: AppDispatch;
  visible?: boolean;
  /** Gets "success" when the request was sent, nothing when the user gave up. */
  onClose?: (result?: 'success') => void;
}

/** Asks for the reason to join a family and sends the request. */
export function ApplyJoinGroupModal({ groupData, dispatch, visible, onClose }: ApplyJoinGroupModalProps) {
  const [reason, setReason] = useState('');
  const field = useRef<TextFieldHandle>(null);
  // Names the running request, for example joinFamily:f1. callOnce and useIsRunning must get the
  // same string, or the dialog would not show itself busy. The id in it keeps requests for
  // different families apart.
  const target = `joinFamily:${groupData?._id}`;
  const isBusy = useIsRunning(target);
  useModalMark('ApplyJoinGroupModal', Boolean(visible));

  const apply = useThrottle(() => {
    field.current?.blur();
    // Surrounding blanks don't count towards the length: nine characters between two spaces are
    // eleven as typed but nine here, and are turned down. The field itself keeps what was typed.
    const text = reason.trim();
    if (text.length < SHORTEST || text.length > LONGEST) {
      toast(LENGTH_HINT);
      return;
    }
    // There is no branch for a failure here, so a refusal leaves the dialog open with its text.
    dispatch(
      callOnce(target, {
        api: '/group/member/join_v2',
        body: { reason: text, group_id: groupData?._id },
        // The result "success" lets the caller tell a sent request from a cancelled one, for which
        // onClose gets no argument.
        success: () => {
          onClose?.('success');
          toast('申请已发送');
        },
      }),
    );
  }, TAP_INTERVAL);
  // Runs when the animation is over. The field gets the focus once the dialog is fully shown, and
  // the reason is cleared once it is hidden, so the text does not vanish before the user's eyes
  // and the next opening starts empty.
  const end = (shown: boolean) => (shown ? field.current?.focus() : setReason(''));

  return (
    <TcModal
      avoidsKeyboard
      visible={visible}
      isBusy={isBusy}
      animateAppear={visible}
      maskStyle={dimmingMask}
      onClose={() => onClose?.()}
      onAnimationEnd={end}
    >
      <View style={styles.card}>
        <TcImage
          source={groupData?.image ? { uri: groupData.image } : null}
          defaultSource={require('@assets/img/ico_family_default.png')}
          displayError={false}
          resizeMode="cover"
          style={styles.icon}
        />
        <View style={styles.badge}>
          <Text style={styles.level}>{groupData?.level}</Text>
        </View>
        <Text style={styles.title}>{tranlationText('请填写加入家族申请')}</Text>
        <Pressable accessible={false} style={styles.box} onPress={() => field.current?.focus()}>
          <TextField
            ref={field}
            multiline
            value={reason}
            onChangeText={setReason}
            placeholder={tranlationText(LENGTH_HINT)}
            placeholderTextColor={colors.quiet}
            underlineColorAndroid="transparent"
            style={styles.field}
          />
        </Pressable>
        <SplitButtons
          onCancel={() => {
            // Takes the focus from the field before the dialog closes. The reason is not cleared
            // here, as the end of the animation does that.
            field.current?.blur();
            onClose?.();
          }}
          onConfirm={apply}
        />
      </View>
    </TcModal>
  );
}

/**
 * Already scaled, so half of it is the radius of a circle at any screen size.
 */
const ICON = scaleSizeW(120);

/**
 * The icon rises 70 of its 120 units above the card, and the badge is pulled up 18 units over the
 * icon's lower edge. The box is 200 high with a padding of 20 on both sides, which leaves the 160
 * that the field may grow to; longer text scrolls inside it.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(600),
    alignItems: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.card,
  },
  icon: {
    width: ICON,
    height: ICON,
    marginTop: -scaleSizeW(70),
    borderRadius: ICON / 2,
    borderWidth: scaleSizeW(6),
    borderColor: '#fff',
  },
  badge: {
    minWidth: scaleSizeW(48),
    marginTop: -scaleSizeW(18),
    paddingHorizontal: scaleSizeW(12),
    borderRadius: radii.round,
    backgroundColor: '#FFD25E',
  },
  level: {
    fontSize: setSpText(20),
    lineHeight: setSpText(30),
    fontWeight: '700',
    textAlign: 'center',
    color: '#6B4A1E',
  },
  title: { ...textStyles.title, marginVertical: scaleSizeW(20) },
  box: {
    alignSelf: 'stretch',
    height: scaleSizeW(200),
    marginHorizontal: scaleSizeW(30),
    marginBottom: scaleSizeW(30),
    padding: scaleSizeW(20),
    borderRadius: radii.medium,
    backgroundColor: colors.page,
  },
  field: {
    maxHeight: scaleSizeW(160),
    padding: 0,
    fontSize: setSpText(28),
    lineHeight: setSpText(40),
    textAlignVertical: 'top',
    color: colors.text,
    // Browsers frame a field that has focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
