/*
 * Decides between the style guide and the password check, so that the two never start together.
 * checkGuide reads the stored record and passes it to decide; finishing the guide stores the
 * record and then starts the check that was held back. StyleGuide draws what the hook's state asks
 * for.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { showRNModal } from '@/actions/appState';
import { releaseModalMark } from '@/components/modalMark';
import { WaitingDialog } from '@/components/WaitingDialog';
import { storageKeys } from '@/constants/storageKeys';
import { useIsOpen } from '@/hooks/useIsOpen';
import { useMount } from '@/hooks/useMount';
import { useAppDispatch } from '@/store/connect';
import { checkFbLoginSetPassword } from '../state/passwordPrompt';
import { readStored, storeValue } from '../state/readStored';
import { AppNewStyleGuide } from './AppNewStyleGuide';

const NAME = 'AppNewStyleGuide';

/** The guide is shown once on a device; the check for a missing password waits for it. `guide` is for `StyleGuide`. */
export function useStyleGuide() {
  const dispatch = useAppDispatch();
  const [gudieStyleVisible, setVisible] = useState(false);

  const isOpen = useIsOpen();
  useMount(() => () => {
    dispatch(releaseModalMark(NAME));
  });

  const decide = (record: { finished?: boolean } | null) => {
    // Reading takes time, and an answer that comes after the owner has gone must neither mark a
    // modal nor start the check.
    if (!isOpen()) return;
    // No record or { finished: false } leads to the guide; { finished: true }, and also a record
    // without the field, counts as done.
    if (record && record.finished !== false) return dispatch(checkFbLoginSetPassword());
    dispatch(showRNModal(NAME));
    setVisible(true);
  };
  const onFinishGudie = () => {
    dispatch(releaseModalMark(NAME));
    setVisible(false);
    storeValue(storageKeys.ON_FINISH_GUIDE_STYLE, { finished: true });
    dispatch(checkFbLoginSetPassword());
  };

  return {
    checkGuide: () => dispatch(readStored(storageKeys.ON_FINISH_GUIDE_STYLE, decide)),
    guide: { wanted: gudieStyleVisible, onFinishGudie },
  };
}

export function StyleGuide({ wanted, onFinishGudie }: ReturnType<typeof useStyleGuide>['guide']) {
  const isFocused = useIsFocused();
  // Losing focus withdraws the wish but not gudieStyleVisible, so an unfinished guide is wanted
  // again when the screen regains focus.
  return (
    <WaitingDialog name={NAME} wanted={wanted && isFocused}>
      {(visible) => <AppNewStyleGuide visible={visible} onFinishGudie={onFinishGudie} />}
    </WaitingDialog>
  );
}
