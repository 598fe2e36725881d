/*
 * Draws one game record in dark mode as the owner and in light mode as a visitor.
 */
import { settings } from '@/constants/settings';
import { lookOf } from '@/features/profile/parts/look';
import { VoravuPublicInfoView } from '@/features/profile/parts/record/VoravuPublicInfoView';
import { Wide } from '../Wide';

export const title = 'Voravu战绩';

/**
 * Sample totals: 18 of 60 achievements, and 131 wins in 240 games, which is about 55%.
 */
const record = {
  exp_info: {
    selfLvInfo: { image: `${settings.imageHost}/img/ribbon/1-184x76.svg?text=Lv.12` },
    selfAchievementCount: 18,
    allAchievementCount: 60,
  },
  user_info: { info: { winCount: 131, gameCount: 240 } },
};

/**
 * The same mode picks the page colour and goes to the view, so the two cannot disagree.
 */
const example = (mode: string, isMySelf: boolean) => () => (
  <Wide color={lookOf(mode).page}>
    <VoravuPublicInfoView voravuPublicInfo={record} mode={mode} isMySelf={isMySelf} />
  </Wide>
);

export const examples = { 深色页面: example('dark', true), 浅色页面: example('light', false) };
