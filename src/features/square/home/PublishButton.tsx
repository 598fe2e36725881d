/*
 * Floats a button over the feed that leads to the composer for posts, videos or activities. The
 * page decides its look and its action: on the activities' page a tap goes straight to the
 * activity form, elsewhere it opens a sheet of choices. One animated value cross-fades the two
 * looks when the page changes. A choice from the sheet is held until the sheet's closing animation
 * has ended, and only then navigates.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, Text } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { openVideoPicker } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { useAppSelector } from '@/core/store/connect';
import { parseJson } from '@/core/utils/parseJson';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H, USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { momentListType } from '@/features/square/state/records';
import { testIds, testProps } from '@/ui/controls/testIds';
import { BottomOptionModalView } from '@/ui/dialog/BottomOptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { colors } from '@/ui/theme/theme';
import type { SquarePage } from './squarePages';

interface PublishButtonProps {
  page: SquarePage | undefined;
  /** Of the activities' page: a new poster is made for it. */
  squareHeight: number;
}

/**
 * The order matters: clickPushBottomOption goes by index, and the YouTube entry must stay last
 * because slicing to two entries is what hides it.
 */
const options = ['发布动态', '发视频（从相册选择）', '发布YouTube视频'];

/** Writes a post, or on the page of activities creates one. */
export function PublishButton({ page, squareHeight }: PublishButtonProps) {
  const withAccount = useTouristGate();
  const guard = useTapGuard(1000);
  const afterClose = useAfterClose();
  const canPushYoutubeVideo = useAppSelector(({ square }) => square.get('canPushYoutubeVideo'));
  const [isChoosing, setChoosing] = useState(false);
  // A tab of null marks the activities' page. An undefined page is not null, so it gets the
  // ordinary post button.
  const isActivities = page?.tab === null;
  const isTreeHole = page?.tab?.type === momentListType.treeHole;

  // Starts at the value for the current page, so nothing moves on mounting; later changes take 300
  // ms.
  const [isActiveTab] = useState(() => new Animated.Value(Number(isActivities)));
  useEffect(() => {
    Animated.timing(isActiveTab, {
      toValue: Number(isActivities),
      duration: 300,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();
  }, [isActiveTab, isActivities]);

  // The write is neither awaited nor reported when it fails, so storage can't hold up the
  // navigation.
  const toPublishMoment = () => {
    // The composer reads here which list to mark for a reload: none.
    DB.put(storageKeys.UPDATE_MOMENT_TYPE, 'public').catch(() => {});
    if (isActivities) push('PushActivity', { realHeight: squareHeight });
    else setChoosing(true);
  };
  // Index 0, like any index other than 1 and 2, leads to the ordinary composer, which is told
  // whether the post belongs to the tree hole.
  const clickPushBottomOption = (index: number) => {
    if (index === 1) pickVideo();
    else if (index === 2) push('PushVideo', { video_type: 2 });
    else push('PushMoment', { tree_hole: isTreeHole });
  };

  // The account gate encloses the tap guard, so a tap the gate stops never reaches the guard. Both
  // looks lie on top of each other inside the one button.
  return (
    <>
      <Pressable
        {...testProps(testIds.ID_BUTTON_SQUARE_PUSH_MOMENT)}
        accessibilityRole="button"
        onPress={() => withAccount(() => guard(toPublishMoment))}
        style={styles.button}
      >
        <Animated.Image
          source={
            isTreeHole
              ? require('@assets/img/square/publish_tree_hole.png')
              : require('@assets/img/square/publish.png')
          }
          style={[
            styles.picture,
            grown(isActiveTab.interpolate({ inputRange: [0, 1], outputRange: [1, 0] })),
          ]}
        />
        <Animated.View style={[styles.activity, grown(isActiveTab)]}>
          <Image source={require('@assets/img/square/create_activity.png')} style={styles.activityPicture} />
          <Text style={styles.caption}>{tranlationText('创建活动')}</Text>
        </Animated.View>
      </Pressable>
      <BottomOptionModalView
        visible={isChoosing}
        optionArray={canPushYoutubeVideo ? options : options.slice(0, 2)}
        onClose={() => setChoosing(false)}
        selectItemFunc={(index) => {
          // The choice has to be handed over before the sheet starts to close, because the end of
          // that animation is what releases it.
          afterClose.hold(() => clickPushBottomOption(index));
          setChoosing(false);
        }}
        onAnimationEnd={afterClose.onAnimationEnd}
      />
    </>
  );
}

/**
 * Fades and scales by the same share. With isActiveTab at 0.25 the activity look is at a quarter
 * of its size and opacity, and the post picture at three quarters.
 */
const grown = (share: Animated.AnimatedInterpolation<number> | Animated.Value) => ({
  opacity: share,
  transform: [{ scale: share }],
});

function pickVideo(): void {
  openVideoPicker({}, (error, result) => {
    const video = error ? undefined : parseJson<RouteParams['PushVideo']>(result);
    // An error and a result that yields no video both end here. The text is the error itself if it
    // is a string, else its message, else the general one.
    if (!video) return toast((typeof error === 'string' ? error : error?.message) || '未知错误');
    // Only these four fields are passed on to the route; anything else the picker returns is
    // dropped.
    const { cover_path, video_ratio, video_path, video_file_size } = video;
    push('PushVideo', { video_type: 1, cover_path, video_ratio, video_path, video_file_size });
  });
}

/**
 * The button and its picture share this size, so the activity look, which fills the button, covers
 * the same area.
 */
const size = { width: scaleSizeW(150), height: scaleSizeW(170) };

const styles = StyleSheet.create({
  button: {
    ...size,
    position: 'absolute',
    right: scaleSizeW(25),
    bottom: scaleSizeW(200) + NAV_BOTTOM_H + NAV_BOTTOM,
  },
  picture: size,
  activity: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  activityPicture: { width: scaleSizeW(100), height: scaleSizeW(100) },
  caption: {
    paddingHorizontal: scaleSizeW(14),
    paddingVertical: scaleSizeW(4),
    overflow: 'hidden',
    borderRadius: scaleSizeW(18),
    backgroundColor: colors.mask,
    fontSize: setSpText(22),
    fontWeight: '600',
    color: colors.onMain,
  },
});
