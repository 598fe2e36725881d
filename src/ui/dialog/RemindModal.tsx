import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/store/connect';
import { showRNModal } from '@/core/store/state/appActions';
import { useMount } from '@/ui/hooks/useMount';
import { releaseModalMark } from './modalMark';
import { RemindModalView, type RemindModalViewProps } from './RemindModalView';
import { TcModal, type TcModalProps } from './TcModal';

const NAME = 'RemindModal';

type Frame = Pick<TcModalProps, 'visible' | 'isBusy' | 'haveMask' | 'animationType' | 'onClose'>;

export interface RemindModalProps extends RemindModalViewProps, Frame {
  /** The right button closes the dialog before it runs its action. */
  rightButtonAndClose?: boolean;
  /** After the dialog has gone. */
  onAnimationEnd?: () => void;
}

/**
 * The centred alert with a message and one or two text buttons. While it is up, it is the store's current
 * modal, so that overlays stay away.
 */
export function RemindModal(props: RemindModalProps) {
  const {
    visible,
    isBusy,
    onClose,
    rightButtonAndClose = true,
    haveMask,
    animationType,
    onAnimationEnd,
  } = props;
  const { title, remindText, remindTextMarginH, remindTextStyle, leftButtonText, rightButtonText } = props;
  const dispatch = useAppDispatch();

  useMount(() => {
    if (visible) dispatch(showRNModal(NAME));
  });

  const end = (shown: boolean) => {
    if (visible) {
      dispatch(showRNModal(NAME));
    } else if (!shown) {
      dispatch(releaseModalMark(NAME));
      onAnimationEnd?.();
    }
  };

  return (
    <TcModal
      name={NAME}
      visible={visible}
      isBusy={isBusy}
      haveMask={haveMask}
      wrapStyle={styles.wrap}
      animationType={animationType}
      // The frame lets what lies below shine through, which makes a message hard to read.
      opacity={1}
      onClose={onClose}
      onAnimationEnd={end}
    >
      <RemindModalView
        {...{ title, remindText, remindTextMarginH, remindTextStyle, leftButtonText, rightButtonText }}
        leftButtonOnpress={props.leftButtonOnpress ?? onClose}
        rightButtonOnpress={() => {
          if (rightButtonAndClose) onClose?.();
          props.rightButtonOnpress?.();
        }}
      />
    </TcModal>
  );
}

const styles = StyleSheet.create({ wrap: { backgroundColor: 'rgba(0, 0, 0, 0.3)' } });
