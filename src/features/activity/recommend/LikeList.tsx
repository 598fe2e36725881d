/*
 * Lists the liked people in two columns and lets the user withdraw a like. The rows are read from
 * the store, and `usePaging` asks for the first and the following pages. A tap on a heart sends
 * nothing yet: it notes the person, which opens the question, and the removal is dispatched once
 * the user confirms.
 */
import { memo, useCallback, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { RecommendUser } from '@/features/square/state/records';
import { CommonNormalModal } from '@/ui/dialog/CommonNormalModal';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { card, colors } from '@/ui/theme/theme';
import { getListRecommedUser, removeRecommedUser } from '../state/recommendActions';
import { DiscoveryPage } from './DiscoveryPage';
import { Avatar, NameWithSex } from './userParts';

declare global {
  interface RouteParams {
    RecommendLikeList: undefined;
  }
}

/** The people whom the user has liked in the deck. */
export default function LikeList() {
  const dispatch = useAppDispatch();
  const users = useAppSelector(({ recommendUser }) => recommendUser.recommendLikeUserList);
  // The number passed on is where the page starts. If 40 rows were loaded and two of them
  // withdrawn, 38 are held and the next page starts at 38; starting at 40 would skip two people.
  // Null stands for no further page.
  const paging = usePaging({
    rows: ({ recommendUser }) => recommendUser.recommendLikeUserList,
    first: () => getListRecommedUser(0),
    // From the rows held: each withdrawn like has moved the rest up by one.
    next: ({ recommendUser: { recommendLikeNoMore, recommendLikeUserList } }) =>
      recommendLikeNoMore ? null : getListRecommedUser(recommendLikeUserList.size),
  });
  // The person in question, and at the same time whether the dialog is open. Each way out of the
  // dialog has to set it back to undefined.
  const [doubted, setDoubted] = useState<RecommendUser>();
  // The setter of a state keeps its identity, so the empty list of dependencies is right, and
  // opening the dialog doesn't redraw the memoised cells.
  const renderRow = useCallback(
    (user: RecommendUser) => <LikeUserCell data={user} onPressLike={setDoubted} />,
    [],
  );
  // Someone without an id can't be withdrawn; the dialog closes all the same.
  const withdraw = () => {
    if (doubted?._id) dispatch(removeRecommedUser(doubted._id));
    setDoubted(undefined);
  };
  // One element serves as the list's footer and as its loading face, so the first load looks like
  // the later ones.
  const footer = <LoadMoreFooter isNoMore={paging.ended} titleColor={colors.onMain} />;
  return (
    <DiscoveryPage title={tranlationText('我的喜欢')}>
      <PagedList
        testID="liked-users"
        rows={users}
        renderRow={renderRow}
        paging={paging}
        threshold={0.1}
        columns={2}
        lineStyle={styles.line}
        footer={footer}
        loadingFace={footer}
        onDark
        empty={null}
        contentContainerStyle={listEnd}
      />
      <CommonNormalModal
        visible={doubted !== undefined}
        title={tranlationText('提示')}
        message={tranlationText('当前为您喜欢的探索，确定要取消喜欢吗？')}
        cancelMessage={tranlationText('取消')}
        confirmMessage={tranlationText('确定')}
        cancelFunc={() => setDoubted(undefined)}
        confirmFunc={withdraw}
      />
    </DiscoveryPage>
  );
}

interface LikeUserCellProps {
  data: RecommendUser;
  onPressLike: (user: RecommendUser) => void;
}

/**
 * Hands its own user to `onPressLike`, so that one function serves all rows. A new function for
 * each row would defeat the memo.
 */
const LikeUserCell = memo(function LikeUserCell({ data: user, onPressLike }: LikeUserCellProps) {
  return (
    <View style={styles.cell}>
      <Avatar
        image={user.image}
        onPress={() => onPress(() => openProfile(user._id ?? '', { userInfo: user }))}
      />
      <NameWithSex user={user} width={200} />
      <Pressable
        role="button"
        aria-label={tranlationText('取消喜欢')}
        hitSlop={10}
        onPress={() => onPressLike(user)}
        style={styles.like}
      >
        <Image source={require('@assets/img/recommend/liked.png')} style={sized(40)} />
      </Pressable>
    </View>
  );
});

/**
 * Two cells of 320 on a line of 670 leave 30 between them, the same as the two vertical margins of
 * 15 between lines.
 */
const styles = StyleSheet.create({
  line: { width: scaleSizeW(670), alignSelf: 'center', justifyContent: 'space-between' },
  cell: {
    ...card,
    width: scaleSizeW(320),
    height: scaleSizeW(268),
    marginVertical: scaleSizeW(15),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(20),
  },
  like: { position: 'absolute', top: scaleSizeW(30), right: scaleSizeW(30) },
});
