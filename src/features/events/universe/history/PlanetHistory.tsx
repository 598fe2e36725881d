import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { EmptyFace } from '@/ui/list/faces';
import { DefaultTabBar } from '@/ui/tabs/DefaultTabBar';
import { BackButton } from '../../parts/BackButton';
import { pageStyles } from '../../parts/pageStyles';
import { Backdrop } from '../../parts/pictures';
import { type StoredList, TwoLists } from '../../parts/TwoLists';
import type { Planet, PlanetOwner } from '../../state/Planet';
import { getMyRecordList, getUniverseRecordList } from '../../state/universeRequests';
import { defaultPlanet } from '../look';
import { openOwner } from '../openOwner';
import { MyRecordItem, rowHeights, UniverseRecordItem } from './recordRows';

declare global {
  interface RouteParams {
    PlanetHistory: undefined;
  }
}

const records = { asksWhileEmpty: true, pullColor: '#fff' };

const everybodys = (onPressOwner: (owner: PlanetOwner) => void): StoredList<Planet> => ({
  ...records,
  name: 'records-all',
  title: '宇宙占领记录',
  rowsOf: ({ eUniverse }) => eUniverse.universeRecord,
  pages: getUniverseRecordList,
  renderRow: (record, index) => <UniverseRecordItem {...{ record, index, onPressOwner }} />,
  rowHeight: scaleSizeW(rowHeights.universeRecord),
  footerFrom: 4,
  empty: null,
});

const own: StoredList<Planet> = {
  ...records,
  name: 'records-own',
  title: '我的占领记录',
  rowsOf: ({ eUniverse }) => eUniverse.myRecord,
  pages: getMyRecordList,
  keepsRows: true,
  renderRow: (record, index) => <MyRecordItem {...{ record, index }} />,
  rowHeight: scaleSizeW(rowHeights.myRecord),
  footerFrom: 6,
  empty: <EmptyFace onDark picture={defaultPlanet} text="还未占领任何星球，继续努力吧" />,
};

/** Who occupied which planet, and for how long. */
export default function PlanetHistory() {
  const close = useCloseSelf();
  const guard = useTapGuard();
  const all = useMemo(() => everybodys((owner) => guard(() => openOwner(owner))), [guard]);
  return (
    <View style={pageStyles.night}>
      <Backdrop covers source={require('@assets/img/universe/sky.jpg')} />
      <TwoLists
        onDark
        lists={[all, own]}
        renderTabBar={(bar) => (
          <DefaultTabBar
            {...bar}
            container={{ marginTop: NAV_PADDING }}
            tabButton={styles.tab}
            indicatorContainer={styles.indicator}
            customTextStyle={styles.label}
          />
        )}
      />
      <BackButton onPress={() => guard(close)} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { width: scaleSizeW(260) },
  indicator: { backgroundColor: '#C9A4FF' },
  label: { fontSize: setSpText(32), color: '#fff' },
});
