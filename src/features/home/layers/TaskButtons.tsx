import { Image, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/constants/settings';
import { onStatistics } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { showNewbieGuide, showUserBack } from '@/core/store/state/appActions';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { hasAccount } from '@/socialData/state/selectors';
import { DraggableFloat } from '@/ui/controls/DraggableFloat';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, radii } from '@/ui/theme/theme';
import { useAnimates } from './useAnimates';

/** Levels of the app slice: the button shows; the app's shell shows the page instead. */
const BUTTON = 1;
const PAGE = 4;

const styles = StyleSheet.create({
  base: { position: 'absolute', width: '100%', height: '100%' },
  title: {
    marginTop: scaleSizeW(16),
    fontSize: setSpText(24),
    lineHeight: scaleSizeW(34),
    fontWeight: '600',
    color: '#F7B500',
    textAlign: 'center',
  },
  badge: { position: 'absolute', justifyContent: 'center', borderRadius: radii.round },
  badgeText: { fontSize: setSpText(19), fontWeight: '500', color: colors.onMain, textAlign: 'center' },
  ball: {
    position: 'absolute',
    top: -scaleSizeW(10),
    right: 0,
    width: scaleSizeW(227),
    height: scaleSizeW(176),
  },
  ballBadge: {
    bottom: scaleSizeW(10),
    right: scaleSizeW(46),
    width: scaleSizeW(108),
    height: scaleSizeW(36),
    backgroundColor: '#7B4DF0',
  },
  box: { alignSelf: 'center', width: scaleSizeW(110), height: scaleSizeW(80) },
  boxBadge: {
    bottom: 0,
    alignSelf: 'center',
    width: scaleSizeW(90),
    height: scaleSizeW(30),
    backgroundColor: '#F7B500',
  },
});

const NewbieTaskButton = {
  label: '新手任务',
  title: '',
  level: 'newbieGuideShowLevel',
  finished: 'newbieGuideHadFinishCount',
  setLevel: showNewbieGuide,
  place: {
    width: scaleSizeW(200),
    height: scaleSizeW(210),
    initialX: WINDOW_WIDTH - scaleSizeW(200),
    initialY: WINDOW_HEIGHT * 0.55,
  },
  base: require('@assets/img/home/task/circular.png'),
  still: require('@assets/img/home/task/fashiqiu_00001.png'),
  moving: '/webp/ball_pong.webp',
  picture: styles.ball,
  badge: styles.ballBadge,
} as const;

const UserBackTaskButton = {
  label: '回归奖励',
  title: '回归奖励',
  level: 'userBackActivityShowLevel',
  finished: 'userBackHadFinishCount',
  setLevel: showUserBack,
  place: {
    width: scaleSizeW(147),
    height: scaleSizeW(166),
    initialX: WINDOW_WIDTH - scaleSizeW(157),
    initialY: WINDOW_HEIGHT / 3,
  },
  base: require('@assets/img/home/task/background.png'),
  still: require('@assets/img/home/task/box0.png'),
  moving: '/webp/box_pong.webp',
  picture: styles.box,
  badge: styles.boxBadge,
} as const;

/** The floating ways to the tasks of new and of returning users. */
export function TaskButtons() {
  if (!useAppSelector(hasAccount)) return null;
  return (
    <>
      <TaskButton look={NewbieTaskButton} />
      <TaskButton look={UserBackTaskButton} />
    </>
  );
}

function TaskButton({ look }: { look: typeof NewbieTaskButton | typeof UserBackTaskButton }) {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ app }) => app[look.level] === BUTTON);
  const havaFinish = useAppSelector(({ app }) => Boolean(app[look.finished]));
  const showAnimate = useAnimates();
  if (!isShown) return null;

  return (
    <DraggableFloat
      {...look.place}
      accessibilityLabel={tranlationText(look.label)}
      onDragStart={() => dispatch(look.setLevel(BUTTON))}
      onPress={() => {
        dispatch(look.setLevel(PAGE));
        onStatistics(havaFinish ? 'tiro_boxpoint' : 'tiro_point');
      }}
    >
      <Image source={look.base} style={styles.base} />
      {look.title ? <Text style={styles.title}>{tranlationText(look.title)}</Text> : null}
      <FastImage
        source={havaFinish && showAnimate ? { uri: settings.imageHost + look.moving } : null}
        defaultSource={look.still}
        resizeMode="contain"
        style={look.picture}
      />
      {havaFinish ? (
        <View style={[styles.badge, look.badge]}>
          <Text style={styles.badgeText}>{tranlationText('领取奖励')}</Text>
        </View>
      ) : null}
    </DraggableFloat>
  );
}
