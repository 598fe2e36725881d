import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { HtmlPageProps } from './htmlPageTypes';

/** The page in a frame; there it has the app's own address as its base. */
export function HtmlPage({ ref, html, onMessage, onLoadEnd, style }: HtmlPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(onMessage);
  latest.current = onMessage;
  useImperativeHandle(
    ref,
    () => ({ postMessage: (text) => frame.current?.contentWindow?.postMessage(text, location.origin) }),
    [],
  );

  useEffect(() => {
    const receive = ({ data, source }: MessageEvent) => {
      if (frame.current && source === frame.current.contentWindow) latest.current(String(data));
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  return (
    <View style={style}>
      <iframe
        ref={frame}
        srcDoc={html}
        title="page"
        allow="autoplay; fullscreen"
        onLoad={onLoadEnd}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
    </View>
  );
}
