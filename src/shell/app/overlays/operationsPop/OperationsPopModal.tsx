/*
 * Draws the promoted pictures as a carousel in a modal and keeps track of which of them were seen.
 * Pages tells usePopReport about its first page on mounting and about later ones as the carousel
 * turns; the collected ids leave through onReportPop after a closing. Taps on a picture and on the
 * cross share one guard, and a picture opens its web page by a dispatched thunk.
 */
import { type ReactElement, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { OperationsPopPage } from '@/core/store/state/popUps';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { CloseCross } from '@/ui/dialog/CloseCross';
import { TcModal } from '@/ui/dialog/TcModal';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { TcImage } from '@/ui/pictures/TcImage';
import { Carousel, type CarouselDots } from '@/ui/tabs/Carousel';
import { radii } from '@/ui/theme/theme';
import { openPage } from './openPage';
import { usePopReport } from './usePopReport';

/**
 * OperationsPop passes the same string to useMayShow, so the two have to change together.
 */
const NAME = 'OperationsPopModal';
const TAP_INTERVAL = 1000;

interface OperationsPopModalProps {
  visible: boolean;
  /**
   * May be empty: the first page is then undefined, which record ignores.
   */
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
  // One guard for pictures and cross, so a tap on the one also counts for the other during the
  // interval.
  const tap = useTapGuard(TAP_INTERVAL);
  const { record, hand } = usePopReport(visible, onReportPop);

  // A page without an address does nothing. As an event callback it keeps its identity, which lets
  // renderPage below do without dependencies.
  const open = useEvent((address?: string) => address && tap(() => dispatch(openPage(address))));
  // Stays the same function across draws, so the carousel gets no new renderItem each time the
  // pop-up draws.
  const renderPage = useCallback(
    ({ image, jump_url }: OperationsPopPage) => (
      <View style={styles.page}>
        <TcImage
          source={image ? { uri: image } : null}
          displayError={false}
          resizeMode="cover"
          disabled={!jump_url}
          clickFunc={() => open(jump_url)}
          style={styles.picture}
        />
      </View>
    ),
    [],
  );

  return (
    <TcModal
      visible={visible}
      wrapStyle={styles.wrap}
      onAnimationEnd={(shown) => {
        // The end of the opening animation comes here too; only the end of the closing one hands
        // over the ids. If the modal is unmounted earlier, the cleanup in usePopReport does it.
        if (!shown) hand();
      }}
    >
      {/* On Android a modal is outside the app's own root of gestures. */}
      <GestureHandlerRootView style={styles.gestures}>
        <Pages key={operationsId} pages={operations} renderPage={renderPage} onSeen={record} />
      </GestureHandlerRootView>
      <CloseCross onPress={() => tap(onClose)} style={styles.close} />
    </TcModal>
  );
}

interface PagesProps {
  pages: readonly OperationsPopPage[];
  renderPage: (page: OperationsPopPage) => ReactElement;
  onSeen: (page?: OperationsPopPage) => void;
}

/** Mounted when the pop-up gets its window, which may be long after it was asked for. */
function Pages({ pages, renderPage, onSeen }: PagesProps) {
  // The carousel reports changes, so the page it starts with has to be recorded here.
  useMount(() => onSeen(pages[0]));
  return (
    <Carousel
      data={pages}
      renderItem={renderPage}
      height={scaleSizeW(770)}
      dots={pages.length > 1 ? dots : undefined}
      onChange={(index) => onSeen(pages[index])}
    />
  );
}

/**
 * Passed only when there are two pages or more; a single picture gets no dots.
 */
const dots: CarouselDots = {
  style: { height: scaleSizeW(60), alignItems: 'center', gap: scaleSizeW(16) },
  dot: { ...sized(14), backgroundColor: '#fff', opacity: 0.35 },
  activeDot: { opacity: 1 },
};

const styles = StyleSheet.create({
  gestures: { alignItems: 'center' },
  page: { alignItems: 'center' },
  picture: { ...sized(550, 710), borderRadius: radii.sheet },
  wrap: { backgroundColor: 'rgba(0,0,0,0.8)' },
  close: { alignSelf: 'center', marginTop: scaleSizeW(10) },
});
