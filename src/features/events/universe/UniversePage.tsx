import { type ComponentProps, useRef } from 'react';
import { Animated, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateAppBarStyle } from '@/core/store/state/appActions';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { RedHot } from '@/ui/controls/RedHot';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useControllerSwitch } from '@/ui/hooks/useControllerSwitch';
import { useMount } from '@/ui/hooks/useMount';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { FailedFace, LoadingFace } from '@/ui/list/faces';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { textStyles } from '@/ui/theme/theme';
import { pageStyles } from '../parts/pageStyles';
import { Backdrop } from '../parts/pictures';
import { resetPlanetBox } from '../state/universeActions';
import { getJoinRequestList, getUniversePoints } from '../state/universeRequests';
import { UniverseBoxModal } from './box/UniverseBoxModal';
import { space } from './look';
import { PlanetModal } from './panel/PlanetModal';
import { XBallView } from './sphere/XBallView';
import { usePlanetPanel } from './usePlanetPanel';
import { useSlide } from './useSlide';

declare global {
  interface RouteParams {
    UniversePage: { switch_controller?: string } | undefined;
  }
}

const openRules = () =>
  push('HtmlView', { noTitleBar: true, url: '/hl/app/universe_rule?hideBack=true', hideBack: true });

/** The sphere of planets that users occupy, explore and settle on. */
export default function UniversePage({ route }: ScreenProps<'UniversePage'>) {
  const dispatch = useAppDispatch();
  const root = useRef<View>(null);
  const guard = useTapGuard(500);
  const close = useCloseSelf();
  const switchBack = useControllerSwitch(route.params?.switch_controller);
  const panel = usePlanetPanel(guard);
  const planets = useAppSelector(({ eUniverse }) => eUniverse.planets);
  const request = usePaging(getUniversePoints);
  useMount(() => {
    dispatch(updateAppBarStyle({ barStyle: 'light-content' }));
    dispatch(getJoinRequestList());
    return () => void dispatch(updateAppBarStyle({ barStyle: 'dark-content' }));
  });

  const leave = () => {
    switchBack();
    close();
  };
  const retry = () => {
    request.retry();
    dispatch(getJoinRequestList());
  };

  return (
    <View ref={root} collapsable={false} style={pageStyles.night}>
      <Sky />
      <View style={styles.middle}>
        {planets.size > 0 ? (
          <Sphere keywords={planets} isAside={panel.visible} onTapRBallTagCallback={panel.open} />
        ) : null}
        {planets.size === 0 && request.loading ? <LoadingFace onDark /> : null}
        {planets.size === 0 && request.failed ? <FailedFace onDark onRetry={retry} /> : null}
      </View>
      {panel.visible ? null : (
        <View style={styles.foot}>
          <JoinRequestsEntry onPress={() => guard(() => push('PlanetApplyHistory'))} />
          <Pressable accessibilityRole="link" hitSlop={scaleSizeW(16)} onPress={() => guard(openRules)}>
            <Text style={styles.rules}>{tranlationText('规则')}</Text>
          </Pressable>
        </View>
      )}
      <PageHeader
        title={tranlationText('E宇宙')}
        containerStyle={pageStyles.clearHeader}
        onPressLeft={leave}
        rightText={tranlationText('星球历史')}
        rightTextStyle={styles.history}
        rightNoRepeatTime={0}
        onPressRight={() => guard(() => push('PlanetHistory'))}
      />
      {panel.planet ? (
        <PlanetModal visible={panel.visible} planet={panel.planet} bulrRefView={root} {...panel.taps} />
      ) : null}
      <ExploreResult />
    </View>
  );
}

/** The moving picture costs work, so it goes while the page is covered; a still one lies below it. */
function Sky() {
  const pageVisible = useScreenVisible({ ignoreBackground: true });
  return (
    <>
      <Backdrop covers source={require('@assets/img/universe/sky.jpg')} />
      {pageVisible ? (
        <CachedImage source={{ uri: `${settings.imageHost}/webp/universe_bg.webp` }} style={styles.sky} />
      ) : null}
    </>
  );
}

type SphereProps = Omit<ComponentProps<typeof XBallView>, 'isRunning'> & { isAside: boolean };

function Sphere({ isAside, ...ball }: SphereProps) {
  const isVisible = useScreenVisible();
  const isInForeground = useAppSelector(({ app }) => app.appEnterStatus !== 0);
  const slide = useSlide(isAside, 0, -scaleSizeW(200));
  return (
    <Animated.View style={slide}>
      <XBallView {...ball} isRunning={isVisible && isInForeground && !isAside} />
    </Animated.View>
  );
}

function JoinRequestsEntry({ onPress }: { onPress: () => void }) {
  const ownsPlanet = useAppSelector(({ eUniverse }) => eUniverse.galaxyIds.size > 0);
  const waiting = useAppSelector(({ eUniverse }) => eUniverse.joinRequestList.size);
  if (!ownsPlanet) return null;
  return (
    <Pressable accessibilityRole="button" testID="join-requests-entry" onPress={onPress} style={styles.entry}>
      <Image source={require('@assets/img/universe/requests.png')} style={sized(104)} />
      <Text style={styles.entryText}>{tranlationText('入驻申请')}</Text>
      <RedHot number={waiting} style={styles.badge} />
    </Pressable>
  );
}

function ExploreResult() {
  const dispatch = useAppDispatch();
  const planetBox = useAppSelector(({ eUniverse }) => eUniverse.planetBox);
  const left = useAppSelector(({ eUniverse }) => eUniverse.remainderExploreCount);
  return (
    <UniverseBoxModal
      visible={!!planetBox?.visible}
      planetBox={planetBox}
      remainderExploreCount={left}
      onClose={() => dispatch(resetPlanetBox())}
    />
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', width: WINDOW_WIDTH, height: scaleSizeW(1672) },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  history: { fontSize: setSpText(28) },
  foot: {
    position: 'absolute',
    bottom: Math.max(scaleSizeW(30), BOTTOM_PADDING),
    alignSelf: 'center',
    alignItems: 'center',
    gap: scaleSizeW(24),
  },
  rules: { ...textStyles.body, textDecorationLine: 'underline', color: space.text },
  entry: { alignItems: 'center' },
  entryText: { ...textStyles.note, fontWeight: '600', color: '#fff' },
  badge: { position: 'absolute', top: 0, left: scaleSizeW(78) },
});
