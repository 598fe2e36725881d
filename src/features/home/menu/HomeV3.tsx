import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { FunGamesModal } from '@/features/funGames/shared/FunGamesModal';
import { Sections } from '@/ui/page/SectionGuard';
import { HomeScroll } from '../layers/HomeFrame';
import { type OnPressModule, useDispatcher } from '../modules/useDispatcher';
import { useElfGames } from '../modules/useElfGames';
import { type TileTarget, useTileTaps } from '../modules/useTileTaps';
import { HomeBanner } from '../sections/HomeBanner';
import { HomeOnLineContactModule } from '../sections/OnLineContact';
import { SectionTitle } from '../sections/SectionTitle';
import { useHomeStart } from '../start/useHomeStart';
import { HomeFeatureModule } from './HomeFeatureModule';
import { HomeGameModule } from './HomeGameModule';
import { HomeHotRoomModule } from './HomeHotRoomModule';
import { HomeUserInfoViewV3 } from './HomeUserInfoViewV3';
import { RecommendedPosts } from './RecommendedPosts';

/** The first page of the menu home. */
export const HomeV3 = memo(function HomeV3() {
  useHomeStart('menu');
  const { openElfGames, elfGames } = useElfGames('首页');
  const onClick = useDispatcher('menu', { openElfGames });
  const { onPressTile, chooser } = useTileTaps(onClick);
  return (
    <>
      <HomeScroll bounces>
        <HomeUserInfoViewV3 onPress={onClick} />
        <HomeCustomUIV3 onPress={onClick} onPressTile={onPressTile} />
      </HomeScroll>
      <FunGamesModal {...chooser} />
      {elfGames}
    </>
  );
});

interface BodyProps {
  onPress: OnPressModule;
  onPressTile: (target: TileTarget) => void;
}

const HomeCustomUIV3 = memo(function HomeCustomUIV3({ onPress, onPressTile }: BodyProps) {
  return (
    <View style={styles.body}>
      <Sections>
        <HomeBanner />
        <SectionTitle text="一起游戏吧" />
        <HomeGameModule onPressTile={onPressTile} />
        <SectionTitle text="vu特色" />
        <HomeFeatureModule onPress={onPress} />
        <HomeOnLineContactModule />
        <RecommendedPosts />
        <HomeHotRoomModule onPress={onPress} />
      </Sections>
    </View>
  );
});

const styles = StyleSheet.create({ body: { paddingBottom: scaleSizeW(40) } });
