/*
 * Shows a web page with the video in a full-window modal while `data` holds a match. The ways out
 * all run through `close`, which parks its work in `useAfterClose`, then calls the parent's
 * `onClose`; the modal's `onAnimationEnd` releases that work. The tick box state lives here and is
 * stored under the room type and mode as the guide closes.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { WebView } from '@/core/platform/webView';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { Spinner } from '@/ui/controls/Spinner';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { saveVideoGuide } from '../../state/videoGuide';

/**
 * `data` is both the visibility switch and the parameters for entering the room, so the parent
 * closes the guide by setting it back to null.
 */
interface VideoGuideProps {
  /** The match that waits for the video; null hides the guide. */
  data: (EnterRoomParams & { mode?: string }) | null;
  onClose: () => void;
}

/** A mode's introduction video. Skipping it starts the match; every other way out stays in the lobby. */
export function VideoGuideModalView({ data, onClose }: VideoGuideProps) {
  const dispatch = useAppDispatch();
  const afterClose = useAfterClose();
  const [showAgain, setShowAgain] = useState(true);

  // Both kinds store the tick box choice; 'finish' also enters the room. The held function keeps
  // the `data` of this render, so it still has the match after the parent clears the prop.
  const close = (kind: 'finish' | 'close') => {
    // A tap during the closing animation may find `data` already null and must not hold a second
    // piece of work.
    if (!data) return;
    afterClose.hold(() => {
      if (kind === 'finish') newRnEnterNativeRoom(data);
      // Ticking the box turns `showAgain` from true to false, and that false is what gets stored.
      // The reset on the next line unticks the box for the next mode, since this component can
      // stay mounted between guides.
      dispatch(saveVideoGuide([data.room_type, data.mode], showAgain));
      setShowAgain(true);
    });
    onClose();
  };

  return (
    <TcModal
      visible={!!data}
      onClose={() => close('close')}
      onAnimationEnd={afterClose.onAnimationEnd}
      style={styles.window}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('关闭')}
        onPress={() => close('close')}
        style={styles.corner}
      >
        <Text style={[styles.glyph, styles.cross]}>{iconGlyphs.clear}</Text>
      </TouchableOpacity>
      <View style={styles.page}>{data ? <GuidePage /> : null}</View>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={!showAgain}
        onPress={() => setShowAgain(!showAgain)}
        style={styles.corner}
      >
        <Text style={styles.glyph}>{showAgain ? iconGlyphs.boxOff : iconGlyphs.boxOn}</Text>
        <Text style={styles.toggle}>{tranlationText('不再弹出该视频')}</Text>
      </TouchableOpacity>
      <PillButton text="跳过引导" noRepeatTime={2000} onPress={() => close('finish')} style={styles.skip} />
    </TcModal>
  );
}

/**
 * Mounted while there is a match, so clearing `data` also removes the web page and with it the
 * playing video. Until the page has loaded, the placeholder covers it; on an error a plain black
 * layer does.
 */
function GuidePage() {
  return (
    <WebView
      url={`${simpleApi.getHost()}/hl/html/game_video_guide/index.html`}
      allowsInlineMediaPlayback
      style={styles.page}
      error={<View style={styles.over} />}
      loading={
        <View style={styles.over}>
          <CachedImage
            source={require('@assets/img/zuvovere/video_placeholder.jpg')}
            style={styles.placeholder}
          />
          <Spinner size="large" color="#fff" />
        </View>
      }
    />
  );
}

/**
 * `over` needs its own black ground to hide the web view beneath it. The placeholder is twice as
 * wide as high: a window 390 wide gives 390 by 195.
 */
const styles = StyleSheet.create({
  window: {
    flex: 1,
    width: WINDOW_WIDTH,
    paddingTop: NAV_PADDING,
    paddingBottom: BOTTOM_PADDING + scaleSizeW(60),
    backgroundColor: '#000',
  },
  corner: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', padding: scaleSizeW(28) },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(34), color: '#fff' },
  cross: { fontSize: setSpText(52) },
  toggle: { marginLeft: scaleSizeW(10), fontSize: setSpText(26), color: '#fff' },
  page: { flex: 1, backgroundColor: '#000' },
  over: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#000' },
  placeholder: { width: WINDOW_WIDTH, height: WINDOW_WIDTH / 2 },
  skip: { alignSelf: 'center', width: scaleSizeW(420) },
});
