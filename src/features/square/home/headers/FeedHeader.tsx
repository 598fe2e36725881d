import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { momentListType } from '@/features/square/state/records';
import { updateAudioSortIndex } from '@/features/square/state/squareActions';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, gradients } from '@/ui/theme/theme';
import { AudioSortSwitch } from './AudioSortSwitch';
import { RecommendUsers } from './RecommendUsers';
import { SquareSubjectRecommendList } from './SquareSubjectRecommendList';

const MOST_USERS = 12;

/** What stands above the posts of a tab. */
export function FeedHeader({ type, onSorted }: { type: string; onSorted: () => void }) {
  switch (type) {
    case momentListType.recommend:
      return <SquareSubjectRecommendList />;
    case momentListType.goodVoice:
      return <GoodVoiceHeader onSorted={onSorted} />;
    case momentListType.follow:
      return <UsersToFollow />;
    case momentListType.treeHole:
      return <TreeHoleRules />;
    default:
      return null;
  }
}

function UsersToFollow() {
  const users = useAppSelector(({ recommendUser }) => recommendUser.recommendUser10);
  return <RecommendUsers users={users.take(MOST_USERS)} />;
}

function GoodVoiceHeader({ onSorted }: { onSorted: () => void }) {
  const dispatch = useAppDispatch();
  const guard = useTapGuard();
  const choices = useAppSelector(({ square }) => square.get('feedType2SortArray'));
  const index = useAppSelector(({ square }) => square.get('audioSortIndex'));
  const switchSort = () => {
    if (!choices[index === 1 ? 0 : 1]) return;
    dispatch(updateAudioSortIndex());
    onSorted();
  };
  return (
    <View style={styles.goodVoice}>
      <Pressable
        accessibilityRole="button"
        onPress={() => guard(() => push('HtmlView', { url: '/rank/best_audio' }))}
      >
        <ImageBackground source={require('@assets/img/square/best_audio.png')} style={styles.banner}>
          <Text style={styles.bannerTitle}>{tranlationText('好声音榜')}</Text>
          <Text style={styles.bannerLine}>{tranlationText('听听大家最爱的歌声')}</Text>
        </ImageBackground>
      </Pressable>
      {choices[index] ? (
        <AudioSortSwitch feedType2SortArray={choices} selectIndex={index} onPress={switchSort} />
      ) : null}
    </View>
  );
}

const RULES =
  '小狼希望大家文明用语，不要人身攻击，也不要讨论敏感话题，发现会删除匿名贴，情节严重可能会限制匿名发帖的功能哦，最终解释权归官方所有';
/** Room for the badge. Wide blanks have the same width in every font; narrow ones don't. */
const INDENT = '\u3000'.repeat(4);

function TreeHoleRules() {
  return (
    <ImageBackground source={require('@assets/img/square/tree_hole_rules.png')} style={styles.rules}>
      <View style={styles.rulesBlock}>
        <Text style={styles.rulesText}>{INDENT + tranlationText(RULES)}</Text>
        <GradientView colorsArray={gradients.main} style={styles.badge}>
          <Text style={styles.badgeText}>{tranlationText('公告')}</Text>
        </GradientView>
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  goodVoice: {
    paddingHorizontal: scaleSizeW(30),
    paddingTop: scaleSizeW(16),
    gap: scaleSizeW(20),
    alignItems: 'flex-end',
  },
  banner: { width: scaleSizeW(690), height: scaleSizeW(141), justifyContent: 'center' },
  bannerTitle: {
    marginLeft: scaleSizeW(36),
    fontSize: scaleSizeW(40),
    fontWeight: '800',
    color: colors.onMain,
  },
  bannerLine: { marginLeft: scaleSizeW(36), fontSize: scaleSizeW(22), color: '#F1EBFF' },
  rules: { width: scaleSizeW(750), height: scaleSizeW(164), justifyContent: 'center' },
  rulesBlock: { marginHorizontal: scaleSizeW(30) },
  rulesText: { fontSize: scaleSizeW(24), lineHeight: scaleSizeW(42), color: colors.secondary },
  badge: {
    position: 'absolute',
    width: scaleSizeW(80),
    height: scaleSizeW(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(10),
  },
  badgeText: { fontSize: scaleSizeW(24), fontWeight: '600', color: colors.onMain },
});
