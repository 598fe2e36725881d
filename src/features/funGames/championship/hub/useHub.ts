/*
 * Decides what the hub's taps do and keeps the championship data fresh. A tap from the page passes
 * a guard, is reported if it has an event, and then runs its effect; taps from the dialog skip the
 * guard. The championship tap checks config, hours and matching before it shows the rules or the
 * dialog. On mount the stored "rules viewed" mark is read before the config is looked up, and the
 * automatic press comes last because it depends on both.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { analyticsEvents as events } from '@/constants/analyticsEvents';
import { storageKeys } from '@/constants/storageKeys';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { push } from '@/core/routing/navigation';
import { watchScreen } from '@/core/routing/watchScreen';
import { DB } from '@/core/storage/DB';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { updateHigApplyVisible } from '@/core/store/state/appActions';
import type { RootState } from '@/core/store/types';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { openOwnProfile } from '../../parts/OwnPlayer';
import { getChampionshipPeriod, isChampionshipOpen } from '../../shared/championshipPeriod';
import { poolGame as higData, openChampionShipRank, reportFunGame } from '../../shared/funGameEntries';
import {
  apiGetChampionshipSelf,
  championshipConfigOf,
  startChampionship,
  ticketCountOf,
} from '../../state/championshipActions';
import { championshipsRequest, quickStartHig, startSudTrain } from '../../state/gameStartActions';

/**
 * Adding a name here makes the compiler ask for an effect, while an entry in tapEvents stays
 * optional.
 */
type HubTap =
  | 'back'
  | 'profile'
  | 'tickets_list'
  | 'rule'
  | 'training'
  | 'championship'
  | 'watchOthers'
  | 'quick_start'
  | 'record'
  | 'rank';

type RuleParams = RouteParams['ChampionshipRule'];

export type OnHubPress = (tap: HubTap, params?: RuleParams) => void;

/**
 * Taps missing here, such as rank, profile and watchOthers, run without a report from the hub.
 */
const tapEvents: Partial<Record<HubTap, string>> = {
  back: events.EVENT_CLICK_CHAMPIONSHIPS_BACK,
  tickets_list: events.EVENT_CLICK_CHAMPIONSHIPS_TICKETS,
  record: events.EVENT_CLICK_CHAMPIONSHIPS_RECORD,
  quick_start: events.EVENT_CLICK_QUICK_START,
  training: events.EVENT_CLICK_TRAINING_GROUND,
  championship: events.EVENT_CLICK_CHAMPIONSHIPS,
  rule: events.EVENT_CLICK_CHAMPIONSHIPS_RULE,
};

const actionReport = (event: string) => reportFunGame(event, higData.type);

/** Why the user can't take part now, if anything stands in the way. */
function checkChampionshipStatus(state: RootState): string | undefined {
  // The order decides which text the user sees: missing config, then closed hours, then matching.
  // An administrator skips the hours but not the other two.
  const config = championshipConfigOf(state);
  if (!config) return '网络异常，请稍后重试 ';
  if (!state.configReducer.administrator && !isChampionshipOpen(config)) {
    const period = getChampionshipPeriod(config);
    return `未到比赛开始时间：\n${period?.strStarTime} - ${period?.strEndTime}`;
  }
  // A status of 1 blocks the tap; 0 lets it through.
  return state.app.enterChampionshipStatus > 0 ? '赏金挑战赛匹配中不可加入' : undefined;
}

/** Asks for the user's tickets at the opening and whenever they may have changed. */
function useSelfInfo() {
  const { dispatch } = useAppStore();
  const isMatching = useAppSelector(({ app }) => app.enterChampionshipStatus !== 0);
  const isOpening = useRef(true);
  useEffect(() => {
    // The first run asks whatever the matching state is. Later runs ask when matching ends, so a
    // change from 1 to 0 sends a request and one from 0 to 1 doesn't.
    if (isOpening.current || !isMatching) dispatch(apiGetChampionshipSelf());
    isOpening.current = false;
  }, [isMatching, dispatch]);
  useOnRefocus(() => dispatch(apiGetChampionshipSelf()));
}

/** What the hub does. With `participate` it presses the championship's card itself, once it knows enough. */
export function useHub(participate: boolean) {
  // Handlers read getState when they run, so a tap is judged by the store of that moment and not
  // by the last render.
  const { dispatch, getState } = useAppStore();
  const navigation = useContext(NavigationContext);
  const guard = useTapGuard(500);
  const withAccount = useTouristGate();
  const closeSelf = useCloseSelf();
  const firstApply = useRef(true);
  const showApply = (visible: boolean) => void dispatch(updateHigApplyVisible({ visible }));

  // With a config in the store the callback runs at once, before this returns; otherwise it
  // travels with the request as done.
  const checkChampionshipConfig = (then?: () => void) => {
    if (championshipConfigOf(getState())) then?.();
    else dispatch(callApi({ ...championshipsRequest, done: then }));
  };

  const pressChampionship = () => {
    // This doesn't wait. If the config is missing, the tap ends in the network text, but the
    // request it sends lets a later tap succeed.
    checkChampionshipConfig();
    const obstacle = checkChampionshipStatus(getState());
    if (obstacle) return toast(obstacle);
    // The first application goes to the rules page instead of the dialog. The ref is cleared
    // before the push, so the next tap opens the dialog even if the stored mark hasn't been
    // written yet.
    if (!firstApply.current) return showApply(true);
    firstApply.current = false;
    DB.put(storageKeys.CHAMPIONSHIPS_RULE_VIEWED, { first: false });
    push('ChampionshipRule', { firstApply: true });
  };

  // Effects that need an account are wrapped in withAccount; rank hands the gate on to its opener.
  // Training, quick start, rules and back run without it here.
  const effects: Record<HubTap, (params?: RuleParams) => void> = {
    back: closeSelf,
    rule: (params) => push('ChampionshipRule', params),
    training: () => dispatch(startSudTrain(higData.type)),
    quick_start: () => dispatch(quickStartHig(higData.type)),
    rank: () => openChampionShipRank('撞球列表页', withAccount),
    championship: () => withAccount(pressChampionship),
    profile: () => withAccount(() => openOwnProfile(getState())),
    watchOthers: () => withAccount(() => push('ChampionshipWatchOthers')),
    tickets_list: () => withAccount(() => push('TicketsList', { hig: higData })),
    record: () => withAccount(() => push('ChampionshipRecord', { hig: higData })),
  };
  const run: OnHubPress = (tap, params) => {
    const event = tapEvents[tap];
    if (event) actionReport(event);
    effects[tap](params);
  };
  // One guard serves all taps of the page, so a quick tap on a second card is held back as well.
  const onPress: OnHubPress = useEvent((tap, params) => guard(() => run(tap, params)));

  useSelfInfo();
  useOnRefocus(() => checkChampionshipConfig());
  useMount(() => {
    // A dialog left over from another visit would skip all checks of the card.
    showApply(false);
    const isInFront = watchScreen(getState);
    const checkAction = () => {
      if (participate && isInFront()) onPress('championship');
    };
    // Any stored value counts as viewed. Until the read is done, firstApply stays true, and a tap
    // made in that time goes to the rules.
    DB.get(storageKeys.CHAMPIONSHIPS_RULE_VIEWED).then((viewed) => {
      if (viewed !== null && viewed !== undefined) firstApply.current = false;
      checkChampionshipConfig(checkAction);
    });
    const endBlur = navigation?.addListener('blur', () => checkChampionshipConfig());
    // The dialog's flag lives in the store and would outlast the page, so leaving clears it.
    return () => {
      endBlur?.();
      showApply(false);
    };
  });

  return {
    onPress,
    /** The dialog's taps pass no guard: a dropped one would leave it open with a purchase waiting. */
    dialog: {
      onPress: run,
      cancelFunc: () => {
        actionReport(events.EVENT_CLICK_CANCEL_APPLY_CHAMPIONSHIPS);
        showApply(false);
      },
      // Suppose the user agreed with 1 ticket and the store now says 0: the dialog opens again,
      // this time with the price, and nothing is started. If the user agreed to buy, usesTicket is
      // false and the start goes ahead with 0 tickets.
      confirmFunc: (usesTicket: boolean) => {
        actionReport(events.EVENT_CLICK_TOURNAMENT_REGISTRATION);
        // The last ticket has gone since: buying another is a new question.
        if (usesTicket && ticketCountOf(getState()) === 0) showApply(true);
        else dispatch(startChampionship());
      },
    },
  };
}
