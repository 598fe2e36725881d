/*
 * Turns a tap on a home or games screen into the effect of the tapped module. A table gives each
 * screen its tab name, its tap guard and the modules it knows; `useDispatcher` takes one row of it
 * and returns a handler. A tap that passes the guard is reported, looked up by `findModule`, and
 * then either runs the module or shows the tourist reminder. The effects come from
 * `moduleEffects`, and the screen hands in the dialogs they may open.
 */
import { showRemindTourist } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { funGameRoute } from '@/features/funGames/shared/funGameEntries';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { reportModule } from '../shared/reportModule';
import {
  type Module,
  type ModuleItem,
  type ModuleTap,
  modules,
  quickStart,
  type ScreenDialogs,
  slotLink,
  tabbedVariants,
} from './moduleEffects';

/** A tile that the server has replaced may have a link and no id. */
export type OnPressModule = (module: string | undefined, item?: ModuleItem) => void;

interface Dispatcher {
  tabName: string;
  /** Milliseconds after a tap in which another one is dropped. */
  guard: number;
  known: ReadonlyMap<string | undefined, Module>;
  /** The server fills tiles of this screen, with fun games and with links. */
  hasSlots?: boolean;
}

type ModuleId = keyof typeof modules;

/**
 * Variants come last, and a Map keeps the later value of a repeated key, so a variant replaces the
 * shared module of the same id.
 */
const pick = (ids: readonly ModuleId[], variants: Record<string, Module> = {}) =>
  new Map([...ids.map((id): [string, Module] => [id, modules[id]]), ...Object.entries(variants)]);

const ofGamePages: ModuleId[] = ['zuvovere', 'hig_rocket', 'solo_sing', 'block_elf'];
const ofAllHomes: ModuleId[] = [
  ...ofGamePages,
  ...([
    'VEXOR',
    'sud_hig',
    'hig_game',
    'xiu_xian',
    'mini_game',
    'undercover',
    'pet_home',
    'enterRoom',
  ] as const),
  ...([
    'search',
    'rank',
    'treasures',
    'gifts_rank',
    'cp',
    'ai_avator',
    'FEEDBACK',
    'NETWORK_DIAGNOSTICS',
  ] as const),
];
const notOfMenuHome: ModuleId[] = [
  'announcement',
  'square',
  'square_activity',
  'recommend_user',
  'audioTab',
  'ludo',
];
const notOfClassicHome: ModuleId[] = ['e_universe', 'pet', 'constellation', 'training', 'ZHUOQIU2'];

const dispatchers = {
  classic: {
    tabName: '首页',
    guard: 500,
    known: pick([...ofAllHomes, ...notOfMenuHome, 'create', 'help', 'customClick']),
  },
  tabbed: {
    tabName: '首页',
    guard: 1000,
    hasSlots: true,
    known: pick([...ofAllHomes, ...notOfMenuHome, ...notOfClassicHome], tabbedVariants),
  },
  menu: {
    tabName: '首页',
    guard: 1000,
    hasSlots: true,
    known: pick([...ofAllHomes, ...notOfClassicHome, 'NEW_KTV']),
  },
  gameCentre: {
    tabName: '游戏中心',
    guard: 500,
    known: pick([...ofGamePages, 'ludo', 'NEW_KTV', 'ZHUOQIU_RANK']),
  },
  gamesTab: { tabName: '游戏', guard: 2000, known: pick([...ofGamePages, 'ludo', 'mini_game', 'pet_home']) },
} satisfies Record<string, Dispatcher>;

export type DispatcherName = keyof typeof dispatchers;

/**
 * On a screen with slots the fun game route is asked first, so it wins over a known module of the
 * same id; the link counts only when neither gives a module. A tile with no id but with `app_goto`
 * thus ends at `slotLink`.
 */
function findModule({ known, hasSlots }: Dispatcher, id: string | undefined, { state, item }: ModuleTap) {
  if (!hasSlots) return known.get(id);
  const route = funGameRoute(state, id);
  // Where there is a chooser, `useTileTaps` shows it first.
  if (id && (route === 'quickStart' || route === 'chooser')) return quickStart(id);
  return known.get(id) ?? (item?.app_goto ? slotLink : undefined);
}

/** The one handler of a screen's module taps: guard, report, tourist gate, effect. It never changes. */
export function useDispatcher(name: DispatcherName, dialogs: ScreenDialogs): OnPressModule {
  const dispatcher: Dispatcher = dispatchers[name];
  const { dispatch, getState } = useAppStore();
  const guard = useTapGuard(dispatcher.guard);
  return useEvent((id, item) =>
    guard(() => {
      // Reported ahead of the lookup, so a tap on an id this screen does not know is counted too;
      // a tap that the guard drops is not.
      reportModule(id, { tabName: dispatcher.tabName });
      // State is read at the tap, not at render, so the tourist check and the effect share one
      // current snapshot.
      const tap: ModuleTap = { ...dialogs, state: getState(), dispatch, item };
      const module = findModule(dispatcher, id, tap);
      if (!module) return;
      if (tap.state.userInfoReducer.isTourist && !module.admitsTourists(tap)) showRemindTourist();
      else module.run(tap);
    }),
  );
}
