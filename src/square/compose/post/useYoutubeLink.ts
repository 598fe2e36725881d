/*
 * Finds a video link pasted at the end of a post's text and fetches its title and picture. The
 * clipboard is read each time the app comes to the foreground, and detect compares the text with
 * that copy. Key and metadata share one state: no key means no video, a key alone means that the
 * metadata is still being fetched, and both together fill the fields.
 */
import { useEffect, useRef, useState } from 'react';
import { clipboard } from '@/platform/clipboard';
import { getYoutubeMeta } from '@/square/shared/youtube/getYoutubeMeta';
import { youtubeParser } from '@/square/shared/youtube/youtubeParser';
import { useAppSelector } from '@/store/connect';
import { toast } from '@/support/common/toast';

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
    // The key is set before the answer arrives, so after the next render detect stops early and
    // starts no second lookup.
    setLink({ youtubeKey });
    getYoutubeMeta(youtubeKey).then(
      (youtubeInfo) => setLink({ youtubeKey, youtubeInfo }),
      () => {
        // Dropping the key as well lets the same link be detected again.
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
