/*
 * Plays the store's current video in a sheet, provided the display mode asks for one; closing
 * clears the visibility flag through an action.
 */
import { Constant } from '@/constants/constant';
import { useOnDemand } from '@/hooks/useOnDemand';
import { updateSquareYoutubeStatus } from '@/square/state/squareMediaActions';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { YoutubeModal } from './YoutubeModal';

/** In the other modes videos play inside their posts. */
const PLAYS_IN_SHEET = 1;

export function Video() {
  // Number() lets a mode kept as the text "1" match too. The store is read in a component of its
  // own, so other modes run none of its hooks.
  return Number(Constant.YOUTUBE_DISPLAYMODE) === PLAYS_IN_SHEET ? <VideoSheet /> : null;
}

function VideoSheet() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(({ squareMedia }) => squareMedia.visibleYoutubePlay);
  const video = useAppSelector(({ squareMedia }) => squareMedia.youtubeData);
  const { mounted, visible } = useOnDemand(isWanted);
  if (!mounted) return null;
  return (
    <YoutubeModal
      visible={visible}
      youtube={video ?? undefined}
      onClose={() => dispatch(updateSquareYoutubeStatus({ visible: false }))}
    />
  );
}
