import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { showRNModal } from '@/core/store/state/appActions';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GREY_COLOR_23, PURPLE_COLOR_4, shadows } from '@/ui/theme/theme';
import { releaseModalMark } from './modalMark';
import { TcModal } from './TcModal';

const NAME = 'CommonNormalModal';

type NormalModalKind = 'cancel' | 'confirm';

export interface CommonNormalModalProps {
  visible?: boolean;
  isBusy?: boolean;
  title?: string;
  message?: string;
  cancelMessage?: string;
  confirmMessage?: string;
  /** Smaller, after the confirm button's text: what it costs. */
  confirmNote?: string;
  /** Neither button closes the dialog: its owner does. */
  cancelFunc?: (kind: NormalModalKind) => void;
  confirmFunc?: (kind: NormalModalKind) => void;
  onClose?: () => void;
  /** With it, the dialog marks itself as the store's current modal. */
  dispatch?: AppDispatch;
  type?: string;
  saveCost?: number;
}

/** The card with two filled buttons. */
export function CommonNormalModal({ visible, isBusy, onClose, dispatch, ...card }: CommonNormalModalProps) {
  return (
    <TcModal
      name={NAME}
      visible={visible}
      isBusy={isBusy}
      onClose={onClose}
      onAnimationEnd={() => {
        if (visible) dispatch?.(showRNModal(NAME));
        else dispatch?.(releaseModalMark(NAME));
      }}
    >
      <NormalModalCard {...card} />
    </TcModal>
  );
}

/** The card alone; `children` stand between its message and its buttons, `body` in place of the message. */
export function NormalModalCard(props: CommonNormalModalProps & { body?: ReactNode; children?: ReactNode }) {
  const { title, message, cancelMessage = '取消', confirmMessage = '确定', cancelFunc, confirmFunc } = props;
  return (
    <View style={styles.card}>
      {title ? <Text style={[styles.text, styles.title]}>{tranlationText(title)}</Text> : null}
      {props.body ?? (
        <Text style={[styles.text, styles.message, title ? styles.smallMessage : null]}>
          {tranlationText(message)}
        </Text>
      )}
      {props.children}
      <View style={styles.buttons}>
        <FilledButton
          text={cancelMessage}
          color={PURPLE_COLOR_4}
          fill="#F4F1FF"
          onPress={() => cancelFunc?.('cancel')}
        />
        <FilledButton
          text={confirmMessage}
          note={props.confirmNote}
          color="#FFFFFF"
          fill={PURPLE_COLOR_4}
          onPress={() => confirmFunc?.('confirm')}
        />
      </View>
    </View>
  );
}

interface FilledButtonProps {
  text: string;
  note?: string;
  color: string;
  fill: string;
  onPress: () => void;
}

function FilledButton({ text, note, color, fill, onPress }: FilledButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: fill, opacity: pressed ? 0.7 : 1 }]}
    >
      <Text style={[styles.label, { color }]}>{tranlationText(text)}</Text>
      {note ? <Text style={[styles.note, { color }]}>{tranlationText(note)}</Text> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(630),
    padding: scaleSizeW(40),
    borderRadius: scaleSizeW(24),
    alignItems: 'center',
    backgroundColor: '#fff',
    overflow: 'hidden',
    ...shadows.undimmed,
  },
  text: {
    fontSize: setSpText(34),
    lineHeight: setSpText(54),
    fontWeight: '500',
    color: GREY_COLOR_23,
    textAlign: 'center',
  },
  title: { marginBottom: scaleSizeW(18) },
  message: { marginBottom: scaleSizeW(38) },
  smallMessage: { fontSize: setSpText(28), lineHeight: setSpText(40) },
  buttons: { width: scaleSizeW(550), flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    width: scaleSizeW(258),
    height: scaleSizeW(70),
    borderRadius: scaleSizeW(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: setSpText(30), fontWeight: '500' },
  note: { marginLeft: scaleSizeW(20), fontSize: setSpText(23) },
});
