import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlPage } from '@/core/platform/htmlPage';
import type { HtmlPageHandle } from '@/core/platform/htmlPageTypes';
import { isIOS } from '@/core/platform/system';
import { parseJson } from '@/core/utils/parseJson';
import { scaleSizeW } from '@/core/utils/screen';
import { Spinner } from '@/ui/controls/Spinner';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { loadPlayer, type PageEvent, PLAYER_BASE, type PlayerRecord } from './loadPlayer';

/** The video that a post embeds. */
export interface YoutubeVideo {
  /** the id of the video */
  key?: string;
  title?: string;
  thumbnail_url?: string;
}

export interface YoutubeIframeHandle {
  /** "playVideo", "pauseVideo" */
  controlPlay(method?: string): void;
}

interface Props {
  ref?: Ref<YoutubeIframeHandle>;
  youtube?: YoutubeVideo;
  autoplay?: boolean;
  youtubeStyle: { width: number; height: number };
}

/** Plays a YouTube video; its thumbnail lies over the player until that is ready. */
export function YoutubeIframe({ ref, youtube = {}, autoplay = false, youtubeStyle }: Props) {
  const [html] = useState(() => loadPlayer(youtube.key ?? ''));
  const [isReady, setReady] = useState(false);
  const page = useRef<HtmlPageHandle>(null);
  const hasBegun = useRef(false);

  const send = (message: object) => page.current?.postMessage(JSON.stringify(message));
  useImperativeHandle(ref, () => ({
    controlPlay: (method = '') => {
      if (method) send({ method });
    },
  }));

  const begin = () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    send({ action: 'onLoadEnd' });
  };
  const receive = (text: string) => {
    const message = parseJson<{ type: PageEvent; data: PlayerRecord }>(text);
    if (message?.type === 'onPlayerReady') {
      setReady(true);
      if (autoplay) send({ method: 'playVideo' });
    } else if (message?.type === 'onStateChange') {
      const { duration, currentTime } = message.data ?? {};
      if (!duration || duration !== currentTime) return;
      // At the end other people's videos would be offered.
      send({ method: 'seekTo', args: { seconds: 0, allowSeekAhead: true } });
      send({ method: 'pauseVideo' });
    }
  };

  return (
    <View style={[styles.box, youtubeStyle]}>
      <HtmlPage
        ref={page}
        html={html}
        baseUrl={PLAYER_BASE}
        onLoadEnd={begin}
        onMessage={receive}
        style={youtubeStyle}
      />
      {isReady ? (
        // A touch on the player's title would leave the app.
        <View
          testID="youtube-title-strip"
          collapsable={false}
          style={[styles.titleBar, { height: scaleSizeW(isIOS() ? 56 : 120) }]}
        />
      ) : (
        <View style={StyleSheet.absoluteFill}>
          <CachedImage source={{ uri: youtube.thumbnail_url }} style={youtubeStyle} testID="youtube-cover" />
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: '#000' },
  titleBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
