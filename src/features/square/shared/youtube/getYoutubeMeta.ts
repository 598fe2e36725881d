import { settings } from '@/constants/settings';
import { startRequest } from '@/core/platform/http';
import { parseJson } from '@/core/utils/parseJson';
import type { YoutubeVideo } from './YoutubeIframe';

export type YoutubeMeta = Omit<YoutubeVideo, 'key'> & { provider_name?: string };

const TIMEOUT = 30_000;

/** What YouTube tells anybody about a video; the app's headers stay at home. Rejects on any failure. */
export async function getYoutubeMeta(videoId: string): Promise<YoutubeMeta> {
  const watched = encodeURIComponent(`https://www.youtube.com/watch?v=${videoId}`);
  const url = `${settings.youtubeOEmbed}?url=${watched}&format=json`;
  const request = startRequest({ url, method: 'GET', anonymous: true });
  const timer = setTimeout(request.cancel, TIMEOUT);
  const { status, text } = await request.answer.finally(() => clearTimeout(timer));
  const meta = status === 200 ? parseJson<YoutubeMeta>(text) : undefined;
  if (!meta) throw new Error(`No details of the video (status ${status})`);
  return meta;
}
