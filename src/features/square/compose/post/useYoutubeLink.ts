import { useEffect, useRef, useState } from 'react';
import { toast } from '@/core/host/toast';
import { clipboard } from '@/core/platform/clipboard';
import { useAppSelector } from '@/core/store/connect';
import { getYoutubeMeta } from '@/features/square/shared/youtube/getYoutubeMeta';
import { youtubeParser } from '@/features/square/shared/youtube/youtubeParser';

interface YoutubeInfo {
  key?: string;
  title?: string;
  thumbnail_url?: string;
  provider_name?: string;
}

export interface YoutubeLink {
  youtubeKey?: string;
  youtubeInfo?: YoutubeInfo | null;
}

/** The video that a post embeds: the one whose copied link is pasted at the end of the text. */
export function useYoutubeLink(saved?: YoutubeInfo | null) {
  const [link, setLink] = useState<YoutubeLink>({ youtubeKey: saved?.key, youtubeInfo: saved });
  const isInForeground = useAppSelector(({ app }) => app.appEnterStatus !== 0);
  const copied = useRef('');

  useEffect(() => {
    if (!isInForeground) return;
    clipboard.read().then((text) => {
      copied.current = text;
    });
  }, [isInForeground]);

  const detect = (text: string) => {
    const youtubeKey = !link.youtubeKey && text.endsWith(copied.current) && youtubeParser(copied.current);
    if (!youtubeKey) return;
    setLink({ youtubeKey });
    getYoutubeMeta(youtubeKey).then(
      (youtubeInfo) => setLink({ youtubeKey, youtubeInfo }),
      () => {
        setLink({});
        toast('请求出错');
      },
    );
  };

  const { youtubeKey, youtubeInfo } = link;
  return {
    link,
    detect,
    remove: () => setLink({}),
    fields: youtubeKey && youtubeInfo ? { outsideInfo: { ...youtubeInfo, key: youtubeKey } } : null,
  };
}
