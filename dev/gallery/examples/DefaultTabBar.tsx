import { Text, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { DefaultTabBar, type DefaultTabBarProps } from '@/ui/tabs/DefaultTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '居中标签栏';

const example =
  (tabs: string[], props: Partial<DefaultTabBarProps> = {}) =>
  () => (
    <Wide height={130}>
      <PagedTabView
        tabs={tabs}
        renderPage={(index) => (
          <View style={{ flex: 1, padding: 24, backgroundColor: colors.soft }}>
            <Text style={textStyles.body}>{tabs[index]}</Text>
          </View>
        )}
        renderTabBar={(bar) => <DefaultTabBar {...bar} {...props} />}
      />
    </Wide>
  );

const wideTabs = { tabButton: { marginHorizontal: scaleSizeW(40) } };

export const examples = {
  消息: example(['消息', '好友'], {
    tabButton: { width: scaleSizeW(180), marginLeft: 0 },
    badges: [3, 128],
    rightText: iconGlyphs.menu,
  }),
  设置: example(['隐私设置', '房间设置'], wideTabs),
};
