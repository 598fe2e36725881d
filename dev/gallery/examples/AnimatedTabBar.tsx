import { Text, View } from 'react-native';
import { AnimatedTabBar, type AnimatedTabBarProps } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '滑动标签栏';

const page = (name: string | undefined) => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.soft }}>
    <Text style={textStyles.title}>{name}</Text>
  </View>
);

const example =
  (tabs: string[], props: Partial<AnimatedTabBarProps> = {}) =>
  () => (
    <Wide height={150}>
      <PagedTabView
        tabs={tabs}
        renderPage={(index) => page(tabs[index])}
        renderTabBar={(bar) => <AnimatedTabBar {...bar} {...props} />}
      />
    </Wide>
  );

export const examples = {
  三个标签: example(['推荐', '关注', '活动']),
  很多标签: example(['推荐', '关注的人', '音乐', '游戏搭子', '同城', '情感树洞', '表情包大赛', '活动']),
  只有一个: example(['推荐']),
  图标和红点: example(['语音', '交友', '唱歌', '直播'], {
    rightIcon: require('@assets/img/ico_family_default.png'),
    messageCount: 3,
  }),
  数字: example(['对战', '排行'], {
    rightText: iconGlyphs.menu,
    messageCount: 120,
    activeTextStyle: { color: colors.accent },
    normalTextStyle: { color: colors.secondary },
  }),
};
