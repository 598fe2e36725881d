import type { List } from 'immutable';
import { type ReactNode, type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { GestureViewer, useGestureViewerState } from 'react-native-gesture-image-viewer';
import { tranlationText } from '@/core/language/tranlation';
import { NAV_PADDING } from '@/core/utils/sizes';
import { coverLastTap } from '@/core/utils/taps';
import { clamp } from '@/core/utils/values';
import { DialogWindow } from '@/ui/dialog/DialogWindow';
import { OptionSheet } from '@/ui/dialog/OptionModalView';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { savePicture } from './savePicture';
import { ViewerPicture } from './ViewerPicture';

export interface ViewerImage {
  url: string;
  /** A smaller copy, shown while the picture loads. */
  defaultUrl?: string;
}

interface ImageViewerModalHandle {
  /** Saves the picture of this address to the photo library; toasts tell how it went. */
  onSave: (address: string) => Promise<boolean>;
}

export interface ImageViewerModalProps {
  ref?: Ref<ImageViewerModalHandle>;
  visible?: boolean;
  imagesArray: readonly ViewerImage[] | List<ViewerImage>;
  /** The picture shown first. */
  index?: number;
  /** Gets true after a tap or a swipe down, nothing on the back request. */
  closeFunc: (flag?: true) => void;
  /** Instead of closing, for taps. */
  onClick?: () => void;
  /** The user went to another picture. */
  onChange?: (index: number) => void;
  /** A long press offers to save the picture. */
  needSaveToCameraRoll?: boolean;
  /** A bar of the owner's at the bottom edge. */
  renderFooter?: (index: number) => ReactNode;
  imageLevel?: number;
}

/** Time between the taps of a double tap, in ms. */
const DOUBLE_TAP = 180;

/** Pictures on the whole screen, to page through and to zoom. */
export function ImageViewerModal(props: ImageViewerModalProps) {
  useImperativeHandle(props.ref, () => ({ onSave: savePicture }));
  return (
    <DialogWindow
      visible={!!props.visible}
      transparent={false}
      backdropColor="#000000"
      onRequestClose={props.closeFunc}
    >
      <Viewer {...props} />
    </DialogWindow>
  );
}

function Viewer(props: ImageViewerModalProps) {
  const { closeFunc, onClick, onChange, needSaveToCameraRoll = false, renderFooter } = props;
  // Plain ones: the viewer's worklets take them along, and refuse an object of any other kind.
  const images = Array.from(props.imagesArray, ({ url, defaultUrl }) => ({ url, defaultUrl }));
  const first = clamp(props.index ?? 0, 0, images.length - 1);
  const id = useId();
  const { currentIndex, totalCount } = useGestureViewerState(id);
  const index = totalCount ? currentIndex : first;
  const [saving, setSaving] = useState<string>();

  const reported = useRef(first);
  useEffect(() => {
    if (index === reported.current) return;
    reported.current = index;
    onChange?.(index);
  }, [index, onChange]);

  // Two taps count as one; the second must not land on the page below.
  const tap = useDebounce(() => (onClick ? onClick() : closeFunc(true)), DOUBLE_TAP);

  const closeMenu = () => {
    setSaving(undefined);
    coverLastTap();
  };

  // Written inside the gesture, the compiler would make a worklet of it.
  const offerToSave = (image: ViewerImage) => () => setSaving(image.url);
  const picture = (image: ViewerImage) => {
    const view = <ViewerPicture image={image} />;
    if (!needSaveToCameraRoll) return view;
    const offer = Gesture.LongPress().minDuration(500).runOnJS(true).onStart(offerToSave(image));
    return (
      <GestureDetector gesture={offer}>
        {/* In a browser the finger that opened the menu would go on to press what is under it there. */}
        <View style={styles.fill} onTouchEnd={(event) => saving && event.preventDefault()}>
          {view}
        </View>
      </GestureDetector>
    );
  };

  return (
    <View style={styles.black}>
      {images.length > 0 ? (
        <GestureViewer
          id={id}
          data={images}
          initialIndex={first}
          renderItem={picture}
          getItemKey={(image) => image.url}
          pageSpacing={16}
          maxZoomScale={4}
          // A double tap closes as a tap does; two fingers zoom.
          enableDoubleTapZoom={false}
          dismiss={{ fadeBackdrop: false }}
          onDismiss={() => closeFunc(true)}
          // The finger that opened the menu leaves a tap behind in browsers.
          onSingleTap={() => saving || tap()}
        />
      ) : null}
      {images.length > 1 ? (
        <View style={styles.place} pointerEvents="none">
          <Text style={styles.count}>{`${index + 1} / ${images.length}`}</Text>
        </View>
      ) : null}
      {renderFooter ? (
        <View style={styles.footer} pointerEvents="box-none">
          {renderFooter(index)}
        </View>
      ) : null}
      {saving ? (
        <Pressable accessible={false} style={styles.menu} onPress={closeMenu}>
          <OptionSheet
            optionArray={[tranlationText('保存到相册')]}
            onClose={closeMenu}
            selectItemFunc={() => {
              closeMenu();
              savePicture(saving);
            }}
          />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  black: { flex: 1, backgroundColor: '#000000' },
  place: { position: 'absolute', left: 0, right: 0, top: NAV_PADDING + 16, alignItems: 'center' },
  count: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 14,
    color: '#fff',
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  menu: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
