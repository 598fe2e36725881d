/*
 * Starts a home screen and keeps it fresh. On mount it greets new users and tourists, runs the
 * shared `load` and asks for the catalogues; on a return it refreshes, and when a tourist becomes
 * a user with an account it runs `load` again. The time in `updateRequestTime` links `load` with
 * the return, so that data just asked for isn't asked for again. Whatever may wait goes through
 * `later`, whose timers end with the screen.
 */
import { TabActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { isIOS } from '@/core/platform/system';
import { tabRoutes } from '@/core/routing/tabRoutes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { isWithin } from '@/core/utils/isWithin';
import { hasAccount } from '@/socialData/state/selectors';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import {
  type HomeStyle,
  initHomeData,
  loadCatalogues,
  openWaitingLinks,
  refreshHomeData,
  refreshPresence,
  restoreAudioHint,
  retryZuvovereData,
} from '../state/homeLoads';
import { checkBindEmailUserPop, getSystemMessage, reportTheme } from '../state/homeNotices';
import { checkFbLoginSetPassword, dropPasswordOfFormerUser } from '../state/passwordPrompt';
import { readStored, storeValue } from '../state/readStored';
import { useTouristGreeting } from './HomePrompts';
import { useTimers } from './useTimers';

const tabSets = { classic: tabRoutes.routesV1, tabbed: tabRoutes.routesV2, menu: tabRoutes.routesV3 };

const REFRESH_AFTER = 60_000;
const LINKS_AFTER = 1000;
const AUDIO_HINT_AFTER = 3000;
const RELOAD_AFTER_SIGN_IN = 1000;

/**
 * What a home does when it opens, when the user leaves it and when they come back. `checkAccount` takes the place of
 * the check for a missing password.
 */
export function useHomeStart(style: HomeStyle, checkAccount?: () => void): void {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  const later = useTimers();
  const setTouristDialog = useTouristGreeting();
  const updateRequestTime = useRef(0);

  // Runs on mount and again after a sign-in, so it reads the store afresh each time. Only a load
  // with an account counts as a refresh. The links get the user of this moment, not the one of a
  // second later.
  const load = useEvent(() => {
    const user = getState().userInfoReducer.data;
    dispatch(initHomeData(style, checkAccount ?? (() => dispatch(checkFbLoginSetPassword()))));
    if (hasAccount(getState())) {
      updateRequestTime.current = Date.now();
      later(AUDIO_HINT_AFTER, () => dispatch(restoreAudioHint()));
    }
    later(LINKS_AFTER, () => dispatch(openWaitingLinks(user)));
  });

  const jumpToFirstTab = () => {
    // Without registration data, or with an index outside the list, `tab` is undefined and the
    // jump goes to 'Square'; the -1 is there to miss on purpose.
    const tab = tabSets[style][getState().checkRegisterReducer.data?.first_tab ?? -1];
    navigation.dispatch(TabActions.jumpTo(tab?.name ?? 'Square'));
  };

  const handleDifInstallUser = () => {
    const { isNewUser, isTourist, data: user } = getState().userInfoReducer;
    const key = storageKeys.NOT_FIRST_TIME_INSTALLATION;
    const greetTourist = (wasHere: unknown) => {
      // On Android, a tourist with nothing stored who hasn't agreed yet gets 'agreement' and the
      // jump; at the next start the stored object is truthy, so it's 'loginGift' and no jump.
      const mustAgree = !wasHere && !isIOS() && !getState().login.userAggrement;
      setTouristDialog(mustAgree ? 'agreement' : 'loginGift');
      if (!wasHere) jumpToFirstTab();
    };
    if (isNewUser) jumpToFirstTab();
    else if (isTourist) dispatch(readStored(key, greetTourist));
    // Has to stay below the read, which must find what earlier starts left. A fast-track tourist
    // stores nothing and so still counts as a first-timer next time.
    if (!(isTourist && user?.fastTrack)) storeValue(key, { isFirst: false });
  };

  useMount(() => {
    if (hasAccount(getState())) {
      dispatch(checkBindEmailUserPop());
      dispatch(reportTheme());
    }
    handleDifInstallUser();
    dispatch(getSystemMessage());
    load();
    dispatch(loadCatalogues());
    const endBlur = navigation.addListener('blur', () => dispatch(retryZuvovereData()));
    return () => {
      endBlur();
      dropPasswordOfFormerUser();
    };
  });

  useOnRefocus(() => {
    dispatch(refreshPresence(style));
    // After a load at 0 s, a return at 40 s refreshes the presence only; one at 70 s also reloads
    // the data and starts a new minute.
    if (isWithin(REFRESH_AFTER, updateRequestTime.current)) return;
    dispatch(refreshHomeData(style));
    updateRequestTime.current = Date.now();
  });

  const isTourist = useAppSelector((state) => state.userInfoReducer.isTourist);
  const wasTourist = useRef(isTourist);
  useEffect(() => {
    // The ref starts equal to the state, so the first run does nothing and the mount's own load
    // isn't doubled. Only the change from tourist to non-tourist counts.
    if (wasTourist.current && !isTourist) later(RELOAD_AFTER_SIGN_IN, load);
    wasTourist.current = isTourist;
  }, [isTourist, later]);
}
