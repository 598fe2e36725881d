/*
 * Shows the same section title on a dark page without a mode and on a light page with mode
 * "light".
 */
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { colors } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '分区标题';

export const examples = {
  深色页面: () => (
    <Wide color={colors.strong}>
      <HeaderTitle title="礼物墙" />
    </Wide>
  ),
  浅色页面: () => (
    <Wide>
      <HeaderTitle title="礼物墙" mode="light" />
    </Wide>
  ),
};
