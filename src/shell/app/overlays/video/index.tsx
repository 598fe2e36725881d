/*
 * Shows the wanted video in a sheet when the display mode asks for it. The store says whether and
 * what to play, and closing dispatches visible: false.
 */
import { Constant } from '@/constants/constant';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateSquareYoutubeStatus } from '@/features/square/state/squareMediaActions';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { YoutubeModal } from './YoutubeModal';

/** In the other modes videos play inside their posts. */
const PLAYS_IN_SHEET = 1;

export function Video() {
  // Number lets the mode be 1 or '1'. In other modes VideoSheet is not mounted, so its store
  // subscriptions do not exist either.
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
