import { useAppSelector } from '@/core/store/connect';
import { FloatButton } from '@/features/square/disc/FloatButton';
import { FloatButtonRemoveArea } from '@/features/square/disc/FloatButtonRemoveArea';
import { DragHint, FavoritesHint } from '@/features/square/disc/hints';

/** While the player holds a song: its disc, over the bar on which it can be dropped. */
export function MusicDisc() {
  const hasTrack = useAppSelector(({ squareMedia }) => squareMedia.audioInfo !== null);
  if (!hasTrack) return null;
  return (
    <>
      <FloatButtonRemoveArea />
      <FloatButton />
    </>
  );
}

export function MusicHints() {
  // An open panel can't be dragged, and the hint would cover its buttons.
  const showsDragHint = useAppSelector(
    ({ squareMedia: { audioInfo, floatBtnStatus, needShowAudioRemmendBtn } }) =>
      needShowAudioRemmendBtn &&
      audioInfo !== null &&
      floatBtnStatus.isShow === 1 &&
      !floatBtnStatus.openStatus,
  );
  const showsFavoritesHint = useAppSelector(
    ({ squareMedia: { floatBtnStatus, favoritesHintStatus } }) =>
      floatBtnStatus.isShow === 1 && floatBtnStatus.openStatus && favoritesHintStatus === 0,
  );
  return (
    <>
      {showsDragHint ? <DragHint /> : null}
      {showsFavoritesHint ? <FavoritesHint /> : null}
    </>
  );
}
