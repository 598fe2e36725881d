/*
 * Shows the carousel in a modal and keeps account of the pages that were seen. An effect records
 * the first page on opening, and the carousel's onShow records those after it. When the closing
 * animation has ended, the modal's mark is released and hand finishes the account for onReportPop.
 */
import { useEffect } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { releaseModalMark } from '@/components/modalMark';
import { TcModal } from '@/components/TcModal';
import { useEvent } from '@/hooks/useEvent';
import { useModalMark } from '@/hooks/useModalMark';
import { useTapGuard } from '@/hooks/useTapGuard';
import type { AppDispatch } from '@/store/types';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { Carousel } from './Carousel';
import { openPage } from './openPage';
import { type OperationsPopPage, usePopReport } from './usePopReport';

/**
 * Marking, the modal and the release have to use the same name, or the release would not meet the
 * mark that was set.
 */
const NAME = 'OperationsPopModal';
const TAP_INTERVAL = 1000;

interface OperationsPopModalProps {
  visible: boolean;
  operations: readonly OperationsPopPage[];
  /** A new one starts the carousel afresh. */
  operationsId: number;
  dispatch: AppDispatch;
  /** Once after each closing, with the pages that were shown and are to be reported. */
  onReportPop: (popIds: unknown[]) => void;
  onClose: () => void;
}

/** Pictures of what is going on, to swipe through; a tap opens the web page behind one. */
export function OperationsPopModal(props: OperationsPopModalProps) {
  const { visible, operations, operationsId, dispatch, onReportPop, onClose } = props;
  useModalMark(NAME, visible);
  // Pages and the close button share one guard, so a tap on either counts for both.
  const tap = useTapGuard(TAP_INTERVAL);
  const { record, hand } = usePopReport(visible, onReportPop);
  const recordFirst = useEvent(() => record(operations[0]));
  // Runs on opening and for a new operationsId while open. A new array under the same id records
  // nothing again.
  useEffect(() => {
    if (visible) recordFirst();
  }, [visible, operationsId]);

  return (
    <TcModal
      name={NAME}
      visible={visible}
      wrapStyle={styles.wrap}
      onAnimationEnd={(shown) => {
        // The end of the opening animation arrives here too and must neither release the mark nor
        // report.
        if (shown) return;
        dispatch(releaseModalMark(NAME));
        hand();
      }}
    >
      <Carousel
        key={operationsId}
        pages={operations}
        onShow={record}
        onOpen={(address) => tap(() => dispatch(openPage(address)))}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={tranlationText('关闭')}
        hitSlop={scaleSizeW(20)}
        onPress={() => tap(onClose)}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <Image source={require('@assets/img/pop_close.png')} style={styles.cross} />
      </Pressable>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0,0,0,0.8)' },
  close: { alignSelf: 'center', marginTop: scaleSizeW(10) },
  cross: { width: scaleSizeW(60), height: scaleSizeW(60) },
  pressed: { opacity: 0.6 },
});
