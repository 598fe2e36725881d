import { useRef } from 'react';
import { showRemindTourist } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { countView, toggleFollow } from '@/features/square/state/postRequests';
import { updateSquareImageViewerData } from '@/features/square/state/squareActions';
import { ImageViewerModal } from '@/ui/pictures/ImageViewerModal';
import { customSpring } from '@/ui/theme/customSpring';
import { SquareImageViewerModalFooter } from './SquareImageViewerModalFooter';

/** The pictures of a post over the whole screen, with its author at the bottom. Post cells open it through the store. */
export function SquareImageViewerModal() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const data = useAppSelector(({ squareCommon }) => squareCommon.squareImageViewerData);
  const { visible, images, startIndex, moment, momentVisible } = data;
  /** The picture that the user has turned to since the last request to close. */
  const turnedTo = useRef<number>(undefined);

  if (!visible || ![...images].length) return null;

  const hideFooter = () => {
    customSpring();
    dispatch(
      updateSquareImageViewerData({ momentVisible: false, startIndex: turnedTo.current ?? startIndex }),
    );
    turnedTo.current = undefined;
  };
  const close = () => {
    // A swipe can end in a tap.
    if (!store.getState().squareCommon.squareImageViewerData.visible) return;
    dispatch(
      updateSquareImageViewerData({
        visible: false,
        momentVisible: false,
        startIndex: turnedTo.current ?? startIndex,
      }),
    );
    turnedTo.current = undefined;
    if (moment) dispatch(countView(moment));
  };
  const follow = () => {
    if (store.getState().userInfoReducer.isTourist) {
      close();
      showRemindTourist();
      return;
    }
    if (moment?.poster) dispatch(toggleFollow({ userId: moment.poster.user_id }));
  };

  return (
    <ImageViewerModal
      visible
      index={startIndex}
      imagesArray={images}
      needSaveToCameraRoll
      closeFunc={close}
      onChange={(index) => {
        turnedTo.current = index;
      }}
      renderFooter={() =>
        moment && momentVisible ? (
          <SquareImageViewerModalFooter moment={moment} onPress={hideFooter} onPressFollowBtn={follow} />
        ) : null
      }
    />
  );
}
