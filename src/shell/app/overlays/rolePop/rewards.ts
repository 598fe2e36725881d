import type { Award } from '@/core/store/state/popUps';

const previewable: ReadonlySet<unknown> = new Set(['card_effect', 'page_effect']);

/** Whether the host can show it over the whole screen. */
export const hasPreview = ({ decor }: Award): boolean => previewable.has(decor);
