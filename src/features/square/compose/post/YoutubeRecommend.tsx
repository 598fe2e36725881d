/*
 * Covers the composer with a hint about pasting a video link. After mounting, a delayed check
 * decides whether to start it; starting calls onStart and then sets a flag in the store, and that
 * flag makes the overlay render. Pressing the overlay clears the flag again. Since the flag lives
 * in the store and not in the component, it outlasts the composer that raised it.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { NAV_HEIGHT } from '@/core/utils/sizes';
import {
  updateHasShowYoutubeRemmend,
  updateShowYoutubeRemmend,
} from '@/features/square/state/pushMomentActions';
import { useMount } from '@/ui/hooks/useMount';
import { colors, radii, textStyles } from '@/ui/theme/theme';

const SHOWN_KEY = 'hasShowYoutubeRemmend';

interface YoutubeRecommendProps {
  /** Whether this composer may bring the hint up. One that was left standing shows in every composer. */
  mayStart: boolean;
  /**
   * Called just before the hint is raised, and not when a hint left from an earlier composer is
   * displayed. PushMoment uses it to blur the draft, which otherwise has the focus through
   * autoFocus.
   */
  onStart: () => void;
}

/** The hint that a pasted link becomes a video, shown once on each device. */
export function YoutubeRecommend({ mayStart, onStart }: YoutubeRecommendProps) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ pushMoment }) => pushMoment.needShowYoutubeRemmend);

  useMount(() => {
    // Reads the store directly because the question matters only once, at mounting; later changes
    // of this flag needn't render anything.
    if (!mayStart || !store.getState().pushMoment.hasYoutubeShowRemmend) return;
    const start = async () => {
      if ((await DB.get(SHOWN_KEY)) === true) return;
      onStart();
      // Both flags change before the write to storage, so the hint doesn't wait for the write and
      // still appears if it fails. Clearing this one makes composers mounted later stop at the
      // check above.
      dispatch(updateHasShowYoutubeRemmend({ status: false }));
      dispatch(updateShowYoutubeRemmend({ status: true }));
      await DB.put(SHOWN_KEY, 'true');
    };
    // Waits 2000 ms on iOS and 500 ms elsewhere. A rejected storage call ends quietly here: if the
    // read fails, the hint isn't started at all.
    const timer = setTimeout(() => start().catch(() => {}), isIOS() ? 2000 : 500);
    // Cancels a start that is still waiting for its delay.
    return () => clearTimeout(timer);
  });

  // Has to come after the hooks above, since React needs the same hooks in each render, and the
  // mount step must run while nothing is shown.
  if (!isShown) return null;
  return (
    <Pressable
      onPress={() => dispatch(updateShowYoutubeRemmend({ status: false }))}
      style={[styles.mask, { paddingTop: NAV_HEIGHT }]}
    >
      <View style={styles.pill}>
        <Text style={[textStyles.body, styles.quiet]}>{tranlationText('这一刻你的想法...')}</Text>
      </View>
      <Image source={require('@assets/img/square/guideArrow.png')} style={styles.arrow} />
      <View style={styles.card}>
        <Text style={textStyles.title}>{tranlationText('【提示】')}</Text>
        <Text style={[textStyles.note, styles.dark]}>
          {tranlationText('复制粘贴')}
          <Text style={styles.red}>{tranlationText('Youtube视频链接')}</Text>
          {tranlationText('即可发布视频到广场')}
        </Text>
        <View style={styles.example}>
          <Text style={textStyles.note}>https://youtu.be/zoz01234567</Text>
          <View style={styles.video}>
            <Image source={require('@assets/img/square/youtubeHome.png')} style={styles.cover} />
            <View style={styles.texts}>
              <Text numberOfLines={2} style={[textStyles.caption, styles.dark]}>
                {tranlationText('玩zoz常见的几种人格，常见的几种猪队友，别和单身狗玩zoz...')}
              </Text>
              <Text style={textStyles.caption}>YouTuBe</Text>
            </View>
          </View>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The mask fills its parent absolutely and takes no room in the layout. PushMoment renders the
 * component as the page's last child, which puts it over the form.
 */
const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  pill: {
    ...sized(364, 90),
    marginLeft: scaleSizeW(10),
    paddingLeft: scaleSizeW(24),
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.card,
  },
  arrow: { ...sized(54, 250), marginLeft: scaleSizeW(170), marginVertical: scaleSizeW(10) },
  card: {
    ...sized(572, 356),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scaleSizeW(24),
    borderRadius: radii.card,
    backgroundColor: colors.card,
  },
  example: {
    ...sized(524, 184),
    padding: scaleSizeW(20),
    justifyContent: 'space-between',
    borderRadius: radii.medium,
    backgroundColor: colors.page,
  },
  video: { flexDirection: 'row', alignItems: 'center' },
  cover: sized(90, 90),
  texts: { flex: 1, marginLeft: scaleSizeW(16) },
  quiet: { color: colors.quiet },
  dark: { color: colors.text },
  red: { color: colors.danger },
});
