/*
 * Stacks settings rows that differ in a few props each, from a row with no props, which shows the
 * defaults, to one where a long title and a long right text compete for the same width.
 */
import { LineItem } from '@/ui/list/LineItem';
import { colors } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '设置行';

export const examples = {
  各种样子: () => (
    <Wide>
      <LineItem />
      <LineItem title="消息通知" titleLeftStyle={1} leftIconColor={colors.main} />
      <LineItem title="绑定手机" titleRightStyle={1} titleRight="138****0000" />
      <LineItem title="我的战绩" titleRightStyle={2} />
      <LineItem title="家族" leftImage={require('@assets/img/ico_family_default.png')} />
      <LineItem title="没有图标" leftIcon="" style={{ paddingLeft: 20 }} />
      <LineItem
        title="标题很长很长很长很长很长很长很长很长的一行"
        titleRightStyle={1}
        titleRight="右边的文字也很长很长很长很长很长"
      />
    </Wide>
  ),
};
