/*
 * Lists the user's former avatars in three columns and lets one be marked. The request is built
 * from the signed-in user's id, and the list is read from avatorHistoryReducer. A tap dispatches
 * the picture's id, and the cells draw their mark from `current` in the store, so this screen
 * keeps no selection of its own.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { userIdOf } from '@/socialData/state/selectors';
import { selectAcatorHistory } from '@/socialData/state/userActions';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors } from '@/ui/theme/theme';
import { Glyph } from '../parts/Glyph';
import { defaultUser, thumbnailOf } from '../parts/pictures';
import type { Avator } from '../state/avatorHistoryReducer';
import { avatorHistoryRequest } from '../state/profileRequests';

declare global {
  interface RouteParams {
    AvatarHistory: undefined;
  }
}

/**
 * AvatarCell is a const declared further down. This works because the function is first called
 * when a list renders, after the whole module has run.
 */
const renderRow = (avator: Avator, index: number) => <AvatarCell avator={avator} index={index} />;
/**
 * Joining id and address keeps entries apart that share only one of them.
 */
const idOf = ({ image_id, url }: Avator) => image_id + url;

/** The pictures that the user had as avatar. A tap only marks one: the profile editor takes and saves it. */
export default function AvatarHistory() {
  const dispatch = useAppDispatch();
  const avatarHistoryList = useAppSelector(
    ({ avatorHistoryReducer }) => avatorHistoryReducer.avatorHistoryList,
  );
  // There is no `next` request: the history is a single page, which is why the list below has no
  // footer either.
  const paging = usePaging({ first: (state) => avatorHistoryRequest(userIdOf(state)) });
  // The dispatch is in the cleanup, so it runs when the screen closes, with an empty id in place
  // of a picture's. `void` keeps the cleanup from returning the dispatch result.
  useMount(() => () => void dispatch(selectAcatorHistory({ id: '' })));

  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('最近修改的头像')} />
      <PagedList
        {...{ paging, renderRow, idOf }}
        rows={avatarHistoryList}
        columns={3}
        lineStyle={styles.line}
        footer={null}
        contentContainerStyle={[styles.grid, listEnd]}
      />
    </View>
  );
}

/**
 * With memo, a cell is drawn again when its own entry or index changes, not each time the list
 * renders. The spoken label counts from 1, so index 0 reads 头像1.
 */
const AvatarCell = memo(function AvatarCell({ avator, index }: { avator: Avator; index: number }) {
  const dispatch = useAppDispatch();
  // The mark is two glyphs of equal size in one place, with the white disc first so that the green
  // one is painted over it. They sit beside the frame, not in it, because its hidden overflow
  // would cut them off.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={avator.current}
      accessibilityLabel={tranlationText(`头像${index + 1}`)}
      onPress={() => dispatch(selectAcatorHistory({ id: avator.image_id }))}
      style={styles.cell}
    >
      <View style={styles.frame}>
        <FastImage
          source={thumbnailOf(avator.url, 200)}
          defaultSource={defaultUser}
          showLoading={!!avator.url}
          style={styles.picture}
        />
      </View>
      {avator.current ? (
        <>
          <Glyph name="disc" size={50} color="#FFFFFF" style={styles.mark} />
          <Glyph name="chosen" size={50} color="#2FC276" style={styles.mark} />
        </>
      ) : null}
    </Pressable>
  );
});

/**
 * A line is exactly as wide as three cells and two gaps: 3 × 191 + 2 × 61 = 695. Change these
 * together, or the columns no longer fit. The frame leaves 175 - 2 × 4 = 167 inside its border, so
 * the picture of 170 slightly overfills it and is cropped.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  grid: { paddingTop: scaleSizeW(50) },
  line: { width: scaleSizeW(695), alignSelf: 'center', gap: scaleSizeW(61), marginBottom: scaleSizeW(87) },
  cell: { width: scaleSizeW(191), height: scaleSizeW(191), alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: scaleSizeW(175),
    height: scaleSizeW(175),
    borderRadius: scaleSizeW(10),
    borderWidth: scaleSizeW(4),
    borderColor: colors.gold,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: scaleSizeW(170), height: scaleSizeW(170) },
  mark: { position: 'absolute', top: scaleSizeW(-8), right: scaleSizeW(-8) },
});
