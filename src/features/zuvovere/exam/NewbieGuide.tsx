/*
 * Shows the newcomers' button while the store's flag is set, and dispatches the actions that bear
 * on it. An offer goes out on mount and again on sign-in, and the cross dismisses the guide. No
 * visibility is kept here.
 */
import { StyleSheet } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { useHostEvent } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import { isExamOpen } from '../state/levelGate';
import { dismissNewbieGuide, offerNewbieGuide, refreshNewbieGuide } from '../state/newbieGuide';
import { GameNewbieGuideBt } from './GameNewbieGuideBt';

/** Decides when the lobby shows the newcomers' button. */
export function NewbieGuide({ onPress }: { onPress: () => void }) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const visible = useAppSelector((state) => state.zuvovereReducer.zuvovereGameNewbieGuide.visible);
  const offer = () => void dispatch(offerNewbieGuide());
  useMount(offer);
  useOnSignIn(offer);
  // Asks for the state at the moment of the event, so an exam that has opened or closed since the
  // last render is judged rightly.
  useHostEvent('EVENT_USER_LEAVE', () => isExamOpen(store.getState()) && dispatch(refreshNewbieGuide()));

  if (!visible) return null;
  return (
    <GameNewbieGuideBt
      style={styles.place}
      onPress={onPress}
      onClose={() => dispatch(dismissNewbieGuide())}
    />
  );
}

/**
 * A padding of 44 gives 462 and one of 20 gives 421; off iOS neither is used and the top is 383.
 */
const iosTop = NAV_PADDING > 20 ? 462 : 421;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: scaleSizeW(20), top: scaleSizeW(isIOS() ? iosTop : 383) },
});
