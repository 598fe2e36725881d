import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import { MomentNavData } from '@/core/store/state/configActions';
import { useMount } from '@/ui/hooks/useMount';

/** A page that the host opened from a room leads back there, however it is closed. */
export function useWayBackToRoom(formNative: boolean, { route, navigation }: ScreenProps<'Moment'>): void {
  const { dispatch, getState } = useAppStore();
  useMount(() => {
    if (!formNative) return;
    const isSameUser = watchSignIn(getState);
    dispatch(MomentNavData(route));
    navigation.setOptions({ gestureEnabled: false });
    return navigation.addListener('beforeRemove', () => {
      // Entering another room meanwhile has cleared the mark.
      if (!getState().configReducer.momentNavData?.key) return;
      if (isSameUser()) sendMessage({ action: 'REENTER_ROOM', type: 'RN_Native', options: {}, params: {} });
      dispatch(MomentNavData(null));
    });
  });
}
