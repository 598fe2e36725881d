/*
 * Shows the two-part tab bar with badges and a right-hand button, and once without its left view.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { TabButton, type TabButtonProps } from '@/ui/tabs/TabButton';
import { colors } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '两段切换';

/**
 * Holds the selected tab, starting at the first. The state setter itself is goToPage, so a tab
 * press comes back as selectedIndex; both follow the spread and override the caller's.
 */
function Switching(props: TabButtonProps) {
  const [selectedIndex, goToPage] = useState(0);
  return (
    <Wide>
      <TabButton {...props} selectedIndex={selectedIndex} goToPage={goToPage} />
    </Wide>
  );
}

export const examples = {
  消息首页: () => (
    <Switching
      tabsArray={['消息', '好友']}
      leftBadge={5}
      rightBadge={150}
      renderRightComponent={() => <Text style={{ color: colors.main, marginRight: 12 }}>添加</Text>}
    />
  ),
  没有返回: () => <Switching tabsArray={['我的参与', '我的创建']} leftViewVisible={false} />,
};
