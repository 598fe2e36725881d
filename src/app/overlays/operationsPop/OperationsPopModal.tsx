import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { releaseModalMark } from '@/components/modalMark';
import { PagedTabView } from '@/components/PagedTabView';
import { TcImage } from '@/components/TcImage';
import { TcModal } from '@/components/TcModal';
import { radii } from '@/components/theme';
import { useThrottle } from '@/components/useThrottle';
import type { AppDispatch } from '@/store/types';
import { scaleSizeW } from '@/utils/screen';
import { WINDOW_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { useModalMark } from '../useModalMark';
import { openPage } from './openPage';
import { type OperationsPopPage, usePopReport } from './usePopReport';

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
  const tap = useThrottle((action: () => void) => action(), TAP_INTERVAL);
  const { record, hand } = usePopReport(visible, onReportPop);
  useEffect(() => {
    if (visible) record(operations[0]);
  }, [visible, operationsId]);

  return (
    <TcModal
      name={NAME}
      visible={visible}
      wrapStyle={styles.wrap}
      onAnimationEnd={(shown) => {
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

interface CarouselProps {
  pages: readonly OperationsPopPage[];
  onShow: (page?: OperationsPopPage) => void;
  onOpen: (address: string) => void;
}

function Carousel({ pages, onShow, onOpen }: CarouselProps) {
  const [current, setCurrent] = useState(0);
  const tabs = useRef(pages.map((_page, index) => String(index))).current;
  return (
    <>
      <View style={styles.pages}>
        <PagedTabView
          tabs={tabs}
          locked={pages.length < 2}
          renderTabBar={() => null}
          onChangeTab={({ i }) => {
            setCurrent(i);
            onShow(pages[i]);
          }}
          renderPage={(index) => <Page {...pages[index]!} onOpen={onOpen} />}
        />
      </View>
      <View style={styles.dots}>
        {pages.length > 1
          ? tabs.map((name, index) => (
              <View key={name} style={[styles.dot, index === current && styles.currentDot]} />
            ))
          : null}
      </View>
    </>
  );
}

function Page({ image, jump_url, onOpen }: OperationsPopPage & Pick<CarouselProps, 'onOpen'>) {
  return (
    <View style={styles.page}>
      <TcImage
        source={image ? { uri: image } : null}
        displayError={false}
        resizeMode="cover"
        disabled={!jump_url}
        clickFunc={() => jump_url && onOpen(jump_url)}
        style={styles.picture}
      />
    </View>
  );
}

const HEIGHT = scaleSizeW(710);

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0,0,0,0.8)' },
  pages: { width: WINDOW_WIDTH, height: HEIGHT },
  page: { width: WINDOW_WIDTH, alignItems: 'center' },
  picture: { width: scaleSizeW(550), height: HEIGHT, borderRadius: radii.sheet },
  dots: {
    height: scaleSizeW(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(12),
  },
  dot: {
    width: scaleSizeW(12),
    height: scaleSizeW(12),
    borderRadius: radii.round,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  currentDot: { width: scaleSizeW(32), backgroundColor: '#fff' },
  close: { alignSelf: 'center', marginTop: scaleSizeW(10) },
  cross: { width: scaleSizeW(60), height: scaleSizeW(60) },
  pressed: { opacity: 0.6 },
});
