/*
 * Draws the avatar and name on the cover, with a button that depends on who is looking: isMaster
 * brings the one for changing the cover, and a stranger's page gets the follow button. Following
 * takes two steps, as the button only opens a question and the answer dispatches the change. The
 * button's wording then follows page.concerned from the store and not a local flag.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import type { PersonalPage } from '@/features/square/state/momentReducer';
import { feedTypes } from '@/features/square/state/postKinds';
import { toggleFollow } from '@/features/square/state/postRequests';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { Avatar } from '@/ui/pictures/Avatar';
import { colors, textStyles } from '@/ui/theme/theme';
import { coverHeight } from './Cover';
import { CoverPill, PageConcernButton } from './PageConcernButton';
import type { PageOwner } from './pageOwner';

interface PageHeadProps {
  page: PersonalPage;
  owner: PageOwner;
  scrollY: Animated.Value;
}

/** What stands on the cover: whose page it is, and the button to follow them or to change the cover. */
export function PageHead({ page, owner, scrollY }: PageHeadProps) {
  const height = coverHeight();
  // Fades out evenly and is gone before the head has scrolled away. With a height of 360 the
  // opacity is 0.5 at a scroll of 150 and 0 from 300 on; a pull below 0 leaves it at 1.
  const opacity = scrollY.interpolate({
    inputRange: [0, height / 1.2],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  const changeCover = useThrottle(() => {
    // Songs and ordinary posts have separate covers, so the same key picks the entry from the
    // user's pictures and from the default ones.
    const kind = owner.isAudio ? 'feed_type_2' : 'default';
    // May be undefined when the user has no entry of this kind. The comparison with false below
    // then gives true, so use_sys is off only where false is stored.
    const own = page.userBgImgs?.[kind];
    push('UpdateCoverImage', {
      feedType: owner.isAudio ? feedTypes.song : null,
      use_sys: own?.use_sys !== false,
      defaultBgImgs: page.defaultBgImgs?.[kind] ?? '',
      userBgImgs: own?.url ?? '',
    });
  }, 2000);
  // The loose != null rules out undefined as well, so no button shows until is_followed is known.
  // A value of false passes, and that is the case in which the user can be followed.
  const offersFollow = !page.isMaster && page.is_followed != null && owner.isStranger;

  return (
    <Animated.View style={[styles.head, { height, opacity, paddingTop: scaleSizeW(120) + NAV_PADDING }]}>
      {page.poster ? (
        <Avatar image={page.poster.image} diameter={128} radiusWidth={2} borderColor={colors.card} />
      ) : null}
      <Text numberOfLines={1} style={styles.name}>
        {page.poster?.name}
      </Text>
      {page.isMaster ? (
        <CoverPill text="更换封面照片" containerStyle={styles.button} onPress={changeCover} />
      ) : null}
      {offersFollow ? <FollowButton page={page} /> : null}
    </Animated.View>
  );
}

/** Asks before it follows, and before it unfollows. */
function FollowButton({ page: { poster, concerned } }: { page: PersonalPage }) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  // Set only through withAccount, so the question doesn't open for a reader whom the gate holds
  // back.
  const [isAsking, setAsking] = useState(false);
  const clickFollowOption = () => {
    // Closes the question first, whether or not there is a poster to follow.
    setAsking(false);
    // concerned is the state before the change, which tells toggleFollow whether to follow or
    // unfollow. Without a poster id nothing is sent.
    if (poster?._id) dispatch(toggleFollow({ userId: poster._id, isFollowed: concerned }));
  };
  // The question names the action to come: for 花花 it reads 关注花花? when she isn't followed, and
  // 取消关注花花? when she is.
  return (
    <>
      <PageConcernButton
        concerned={Boolean(concerned)}
        containerStyle={[styles.follow, { top: scaleSizeW(104) + NAV_PADDING }]}
        onPress={() => withAccount(() => setAsking(true))}
      />
      <OptionModalView
        visible={isAsking}
        title={`${tranlationText(concerned ? '取消关注' : '关注')}${textOf(poster?.name)}?`}
        optionArray={[tranlationText('确定')]}
        selectItemFunc={clickFollowOption}
        onClose={() => setAsking(false)}
      />
    </>
  );
}

/**
 * Both buttons are positioned absolutely within the head, so showing or hiding them doesn't move
 * the avatar and the name.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center' },
  name: {
    ...textStyles.title,
    maxWidth: scaleSizeW(600),
    marginTop: scaleSizeW(12),
    fontWeight: '700',
    color: colors.onMain,
  },
  button: { position: 'absolute', right: scaleSizeW(30), bottom: scaleSizeW(120) },
  follow: { position: 'absolute', right: scaleSizeW(30) },
});
