import { tranlationText } from '@/core/language/tranlation';

interface Tab {
  k: string;
  t?: string;
}

const fixedLabels = new Map([
  ['ktv', 'KTV'],
  ['fm', 'FM'],
]);

export const labelOf = ({ k, t }: Tab): string => fixedLabels.get(k) ?? tranlationText(t);

/** The tab that the user chose, as long as it exists; else the audio page; else the first. */
export function shownIndexOf(tabs: readonly Tab[], chosenKey: string | undefined): number {
  const places = [chosenKey, 'audio'].map((key) => tabs.findIndex(({ k }) => k === key));
  return places.find((place) => place >= 0) ?? 0;
}

const withoutPushes = new Set(['recommends', 'fm', 'scene', 'collect']);

/** The list whose rooms are kept live while this main tab shows, if any. */
export function liveKeyOf(mainKey: string, audioPageKey = ''): string | null {
  if (mainKey === 'audio') return audioPageKey;
  return withoutPushes.has(mainKey) ? null : mainKey;
}
