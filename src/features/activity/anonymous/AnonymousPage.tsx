/*
 * Lists the themes of anonymous rooms and enters a room of the theme that is tapped. If the stored
 * user already has a gender, the tap enters at once. Otherwise the theme is kept in waiting, which
 * opens the gender dialog; its choice is sent off, and the answer refreshes the user, closes the
 * dialog and enters the room once the dialog has gone.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { OnAnyResponse } from '@/core/api/apiTypes';
import { useIsRunning } from '@/core/api/useIsRunning';
import { enterRoom, newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { textOf } from '@/core/utils/values';
import { refreshUser } from '@/socialData/state/refreshUser';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, radii } from '@/ui/theme/theme';
import { DiscoveryPage } from '../recommend/DiscoveryPage';
import { GENDER_CHANGE, updateAnoymousSource, updateUserGender } from '../state/anonymousActions';
import type { AnonymousTheme } from '../state/anonymousSourceReducer';
import { FEMALE, MALE, SetGenderModal } from './SetGenderModal';

declare global {
  interface RouteParams {
    AnonymousPage: undefined;
  }
}

/**
 * Only child_type differs from theme to theme; the other fields are the same for every anonymous
 * room.
 */
const roomOf = ({ child_type }: AnonymousTheme) => ({
  room_id: '',
  room_password: '',
  room_type: 'anonymous',
  child_type,
});

/** The themes of anonymous rooms. The match needs the user's gender, so the first one may ask for it. */
export default function AnonymousPage({ navigation }: ScreenProps<'AnonymousPage'>) {
  const { dispatch, getState } = useAppStore();
  const themes = useAppSelector(({ anonymousSource }) => anonymousSource.anonymousList);
  // With auto off, the first load is left to the refresh on mount below.
  const paging = usePaging({ first: updateAnoymousSource, auto: false });
  useMount(() => {
    // Turns off the swipe that leads back to the previous screen.
    navigation.setOptions({ gestureEnabled: false });
    paging.refresh();
  });

  // The theme that was tapped before the gender was known. The dialog is open exactly while this
  // is set.
  const [waiting, setWaiting] = useState<AnonymousTheme>();
  const isSavingGender = useIsRunning(GENDER_CHANGE);
  const afterDialog = useAfterClose();
  const choose = useEvent((theme: AnonymousTheme) => {
    // Read from the store at the moment of the tap, so the page needn't redraw whenever the user's
    // data changes.
    const sex = getState().userInfoReducer.data?.sex;
    // Any other value, a missing one included, leads to the dialog.
    if (sex === MALE || sex === FEMALE) newRnEnterNativeRoom(roomOf(theme));
    else setWaiting(theme);
  });
  const onGenderSaved: OnAnyResponse = useEvent((_response, isInFront) => {
    dispatch(refreshUser());
    // If the dialog was closed before the answer came, waiting is empty and no room is entered;
    // the same holds when the page is no longer in front. The held function keeps its own
    // reference to the theme, so clearing the state on the next line doesn't lose it.
    if (waiting && isInFront()) afterDialog.hold(() => enterRoom(roomOf(waiting)));
    setWaiting(undefined);
  });
  // The empty dependency list relies on useEvent: choose has to stay the same function and still
  // see current state. A plain function here would be frozen at the first render.
  const renderRow = useCallback(
    (theme: AnonymousTheme) => (
      <TcImage
        testID="anonymous-theme"
        source={{ uri: theme.cover }}
        resizeMode="cover"
        displayError={false}
        accessibilityLabel={textOf(theme.name)}
        disabled={false}
        clickFunc={() => choose(theme)}
        containerStyle={[styles.cover, styles.row]}
        style={styles.cover}
      />
    ),
    [],
  );
  return (
    <DiscoveryPage title={tranlationText('匿名聊天')}>
      <PagedList
        rows={themes}
        renderRow={renderRow}
        paging={paging}
        pullColor={colors.onMain}
        footer={null}
        failedFooter={null}
        loadingFace={null}
        onDark
        contentContainerStyle={styles.list}
      />
      <SetGenderModal
        visible={waiting !== undefined}
        isBusy={isSavingGender}
        gender={FEMALE}
        onPress={(gender) => dispatch(updateUserGender(gender, onGenderSaved))}
        onClose={() => setWaiting(undefined)}
        onAnimationEnd={afterDialog.onAnimationEnd}
      />
    </DiscoveryPage>
  );
}

const WIDTH = 0.94 * WINDOW_WIDTH;

/**
 * The cover style goes to both the picture and its container, which keeps size and corners alike.
 * In a window 400 wide a cover is 376 by about 105.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 30 + BOTTOM_PADDING },
  row: { marginTop: 15, alignSelf: 'center', overflow: 'hidden', backgroundColor: colors.placeholder },
  cover: { width: WIDTH, height: 0.28 * WIDTH, borderRadius: radii.card },
});
