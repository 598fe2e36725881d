import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isErrorStatus } from './pageStatus';
import type { WebViewProps } from './webViewTypes';

/**
 * A frame in place of the device's web view. A browser tells nothing about a page of another host, so the
 * stand-in service's pages post to the window around them, and their title with it.
 */
export function WebView(props: WebViewProps) {
  const { ref, url, loading, error, plain, style } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  const [attempt, setAttempt] = useState(0);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  /** Pages opened since the first one. */
  const depth = useRef(-1);
  const isGoingBack = useRef(false);

  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text) => deliver(frame.current, text),
      reload: () => setAttempt((last) => last + 1),
      goBack: () => {
        isGoingBack.current = true;
        // The steps of a frame belong to the history of the page around it.
        window.history.back();
      },
    }),
    [],
  );

  useEffect(() => {
    const receive = ({ data, origin, source }: MessageEvent) => {
      if (!frame.current || source !== frame.current.contentWindow) return;
      if (typeof data === 'string') {
        if (!latest.current.plain) latest.current.onMessage?.({ nativeEvent: { data, url: origin } });
      } else if (typeof data?.title === 'string') {
        latest.current.onNavigationStateChange?.({ title: data.title, canGoBack: depth.current > 0 });
      }
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  useEffect(() => {
    let isCurrent = true;
    depth.current = -1;
    setStatus('loading');
    // A frame reports its end also for a page that can't be reached.
    isFailing(latest.current).then((fails) => fails && isCurrent && setStatus('failed'));
    return () => {
      isCurrent = false;
    };
  }, [url, plain, attempt]);

  const finish = () => {
    depth.current += isGoingBack.current ? -1 : 1;
    isGoingBack.current = false;
    setStatus((last) => (last === 'failed' ? last : 'shown'));
    latest.current.onNavigationStateChange?.({ canGoBack: depth.current > 0 });
    latest.current.onLoadEnd?.();
  };
  return (
    <View style={style}>
      {status === 'failed' ? (
        error
      ) : (
        <iframe
          key={`${attempt}${url}`}
          ref={frame}
          src={url}
          title="page"
          allow="autoplay"
          onLoad={finish}
          style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        />
      )}
      {status === 'loading' ? <View style={StyleSheet.absoluteFill}>{loading}</View> : null}
    </View>
  );
}

/** The status is 0 where the page's server doesn't let this one read it. */
function isFailing(props: WebViewProps): Promise<boolean> {
  const { url, plain } = props;
  const ask = (mode: RequestMode) => fetch(url, { method: 'HEAD', mode });
  const answer = plain ? ask('no-cors') : ask('cors').catch(() => ask('no-cors'));
  return answer.then(
    ({ status }) => isErrorStatus(status, props),
    () => true,
  );
}

function deliver(frame: HTMLIFrameElement | null, text: string): void {
  const page = frame?.contentWindow as (Window & typeof globalThis) | null | undefined;
  if (!frame || !page) return;
  try {
    page.dispatchEvent(new page.MessageEvent('message', { data: text }));
  } catch {
    // A page of another host takes messages only by the window's own call; the text is for this host alone.
    page.postMessage(text, new URL(frame.src).origin);
  }
}
