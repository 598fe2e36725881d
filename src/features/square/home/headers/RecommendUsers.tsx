import type { List } from 'immutable';
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { HeaderFollowButton } from '@/features/square/shared/HeaderFollowButton';
import { RecommendStrip, RecommendTile } from '@/features/square/shared/RecommendStrip';
import { deleteRecommendSubItem } from '@/features/square/state/feedRequests';
import { toggleFollow } from '@/features/square/state/postRequests';
import type { RecommendUser, SquareRecommend } from '@/features/square/state/records';
import { testIds, testProps } from '@/ui/controls/testIds';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { colors } from '@/ui/theme/theme';

interface RecommendUsersProps {
  users: List<RecommendUser> | null;
  /** The card between the posts that the users stand in; none at the head of the follow tab. */
  card?: SquareRecommend;
}

/** People to follow. */
export function RecommendUsers({ users, card }: RecommendUsersProps) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const guard = useTapGuard(1000);
  const renderTile = (user: RecommendUser) => {
    const userId = user.id ?? '';
    return (
      <RecommendUserItem
        data={user}
        onPressItem={() => withAccount(() => guard(() => openProfile(userId, { userInfo: user.toObject() })))}
        onPressFollowBtn={() =>
          withAccount(() => dispatch(toggleFollow({ userId, isFollowed: user.concerned, feedId: card?._id })))
        }
        onPressDeleteItem={() => withAccount(() => dispatch(deleteRecommendSubItem(userId, card)))}
      />
    );
  };
  return (
    <RecommendStrip
      title={card?.title || tranlationText('推荐关注')}
      data={users}
      keyOf={keyOf}
      renderTile={renderTile}
    />
  );
}

const keyOf = ({ id }: RecommendUser, index: number) => id ?? String(index);

interface RecommendUserItemProps {
  data: RecommendUser;
  onPressItem: () => void;
  onPressFollowBtn: () => void;
  onPressDeleteItem: () => void;
}

function RecommendUserItem({
  data: user,
  onPressItem,
  onPressFollowBtn,
  onPressDeleteItem,
}: RecommendUserItemProps) {
  return (
    <RecommendTile onClose={onPressDeleteItem} style={styles.tile}>
      <RadiusImage
        {...testProps(testIds.ID_BUTTON_SQUARE_RECOMMEND_FOLLOW_HEADER)}
        source={{ uri: updateImageWithLimit(user.image ?? '', 150, 150) }}
        imageWidth={scaleSizeW(150)}
        radiusWidth={0}
        disabled={false}
        clickFunc={onPressItem}
        containerStyle={styles.avatar}
      />
      <Text
        {...testProps(testIds.ID_TEXT_SQUARE_RECOMMEND_FOLLOW_NAME)}
        numberOfLines={1}
        style={styles.name}
      >
        {user.name}
      </Text>
      <Text numberOfLines={1} style={styles.number}>{`ID:${user.uid ?? ''}`}</Text>
      <HeaderFollowButton
        testID={testIds.ID_BUTTON_SQUARE_RECOMMEND_FOLLOW}
        concerned={user.concerned}
        isFolllowee={user.is_followee}
        onPress={onPressFollowBtn}
        style={styles.button}
      />
    </RecommendTile>
  );
}

const styles = StyleSheet.create({
  tile: { width: scaleSizeW(260), height: scaleSizeW(360) },
  avatar: { marginTop: scaleSizeW(24) },
  name: { maxWidth: '80%', fontSize: setSpText(30), lineHeight: setSpText(66), color: colors.strong },
  number: { maxWidth: '80%', fontSize: setSpText(24), color: colors.quiet },
  button: { marginTop: scaleSizeW(10) },
});
