import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/store/connect';
import { showRNModal } from '@/core/store/state/appActions';
import { useMount } from '@/ui/hooks/useMount';
import { releaseModalMark } from './modalMark';
import { RemindModalView, type RemindModalViewProps } from './RemindModalView';
import { RequestBox } from './RequestBox';
import { TcModal, type TcModalAnimation } from './TcModal';

const NAME = 'RemindModal';

export interface RemindModalProps extends RemindModalViewProps {
  visible?: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose?: () => void;
  /** The right button closes the dialog before it runs its action. */
  rightButtonAndClose?: boolean;
  /** Its action is under way and can't be called back: it shows the wait, and nothing closes it. */
  isBusy?: boolean;
  haveMask?: boolean;
  animationType?: TcModalAnimation;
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
    isBusy = false,
    rightButtonAndClose = true,
    haveMask = true,
    animationType,
    onAnimationEnd,
  } = props;
  const { title, remindText, remindTextMarginH, remindTextStyle, leftButtonText, rightButtonText } = props;
  const onClose = isBusy ? undefined : props.onClose;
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
      {isBusy ? <RequestBox blocks /> : null}
    </TcModal>
  );
}

const styles = StyleSheet.create({ wrap: { backgroundColor: 'rgba(0, 0, 0, 0.3)' } });
