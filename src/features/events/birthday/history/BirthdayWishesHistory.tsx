/*
 * Shows received and sent greeting cards as two tabs. `received` and `sent` describe where the
 * rows lie in the store, which request fetches their pages and how a row is drawn; `TwoLists` does
 * the loading and the switching. The page itself fetches the themes and supplies the tab bar,
 * whose left button closes it.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/connect';
import { NAV_PADDING } from '@/core/utils/sizes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace } from '@/ui/list/faces';
import { TabButton } from '@/ui/tabs/TabButton';
import { pageStyles } from '../../parts/pageStyles';
import { Backdrop } from '../../parts/pictures';
import { type StoredList, TwoLists } from '../../parts/TwoLists';
import type { BirthdayUser } from '../../state/birthdayRecords';
import { getBirthdayRecvList, getBirthdaySendList, getBirthdayThemes } from '../../state/birthdayRequests';
import { eventIdOf } from '../cardRules';
import { party } from '../look';
import { CardRow } from './CardRow';

declare global {
  interface RouteParams {
    BirthdayWishesHistory: undefined;
  }
}

/**
 * What both lists have in common; each spreads it and adds its own source and texts.
 */
const cards = {
  renderRow: (row: BirthdayUser) => <CardRow row={row} />,
  idOf: eventIdOf,
  threshold: 0.1,
  footerFrom: 1,
};

/**
 * Built once when the module loads, so the object and its `pages` stay the same across renders.
 */
const received: StoredList<BirthdayUser> = {
  ...cards,
  name: 'cards-received',
  title: '收到贺卡',
  rowsOf: ({ birthday }) => birthday.recvList,
  pages: getBirthdayRecvList(),
  empty: <EmptyFace text="暂未收到贺卡" />,
};

/**
 * Unlike the received cards, these rows outlive the page: a second visit finds them in the store
 * and does not fetch them again.
 */
const sent: StoredList<BirthdayUser> = {
  ...cards,
  name: 'cards-sent',
  title: '赠送贺卡',
  rowsOf: ({ birthday }) => birthday.sendList,
  pages: getBirthdaySendList(),
  keepsRows: true,
  asksWhileEmpty: true,
  empty: <EmptyFace text="还没有赠送给朋友贺卡哦" />,
};

export default function BirthdayWishesHistory() {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  // A row holds just the type of its theme. Until this answer is in, the rows show no card name.
  useMount(() => void dispatch(getBirthdayThemes()));
  return (
    <View style={pageStyles.party}>
      <Backdrop covers source={require('@assets/img/birthday/background.jpg')} />
      <TwoLists
        lists={[received, sent]}
        renderTabBar={({ tabs, activeTab, goToPage }) => (
          <TabButton
            tabsArray={tabs}
            selectedIndex={activeTab}
            goToPage={goToPage}
            onPressLeft={close}
            selectedColor={party.accent}
            normalColor="#fff"
            themeTextStyle={styles.back}
            container={{ marginTop: NAV_PADDING }}
            tabsView={styles.pill}
            tabBgView={styles.highlight}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  back: { color: '#fff' },
  pill: { backgroundColor: 'rgba(170, 40, 110, 0.28)' },
  highlight: { backgroundColor: '#fff' },
});
