/*
 * Tries out the paged tabs, their animated tab bar and the birthday modal with fixed sample data.
 * Each page shows just the name of its tab. The button on the right of the bar opens the modal,
 * and a click in the modal closes it and leads on to the birthday shop.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { BirthdaySurpriseModal } from '@/features/events/shared/BirthdaySurpriseModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { textStyles } from '@/ui/theme/theme';
import { SettingsPage } from '../parts/SettingsPage';

declare global {
  interface RouteParams {
    TestPage: undefined;
  }
}

const clocktowerTabs = [
  { type: 'all', name: '推荐' },
  { type: 'TroubleBrewing', name: '最新' },
  { type: 'WolfKill', name: '好声音' },
  { type: 'QvWanZhongLang', name: '关注' },
  { type: 'TroubleBrewing1', name: '活动' },
];

/** A page on which developers try widgets. */
export default function TestPage() {
  // The initializer translates the names once per mount, so the tab view gets the same array in
  // each render. A change of language shows here only after the page is mounted again. Page 2
  // shows the translation of '好声音', as pages count from 0.
  const [tabs] = useState(() => clocktowerTabs.map(({ name }) => tranlationText(name)));
  const [visible, setVisible] = useState(false);
  const afterClose = useAfterClose();
  return (
    <SettingsPage title={tranlationText('测试页面')}>
      <PagedTabView
        tabs={tabs}
        renderTabBar={(bar) => (
          <AnimatedTabBar
            {...bar}
            rightIcon={require('@assets/img/square/notice.png')}
            messageCount={1}
            onPressRight={() => setVisible(true)}
          />
        )}
        renderPage={(page) => (
          <View style={styles.page}>
            <Text style={textStyles.title}>{tabs[page]}</Text>
          </View>
        )}
      />
      <BirthdaySurpriseModal
        visible={visible}
        onAnimationEnd={afterClose.onAnimationEnd}
        onClick={() => {
          // The navigation is handed over before the modal is told to close, so it is already
          // waiting when the closing animation reports its end through onAnimationEnd.
          afterClose.hold(() => push('BirthdayShop'));
          setVisible(false);
        }}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
