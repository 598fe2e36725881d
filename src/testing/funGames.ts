import { legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import type { RouteName } from '@/core/routing/routes';
import { type Answers, byPath, ok } from './http';
import { openScreens, signIn } from './screens';
import { ming } from './users';

type Route = Exclude<RouteName, 'BottomTabScreen'>;

export interface GameScene {
  params?: object;
  /** By path; other requests are answered without data. They may be changed later. */
  answers?: Answers;
  /** The server's configuration of the app. */
  config?: object;
  /** The fun games that the app knows. */
  games?: object[];
  actions?: { type: string; payload?: object; response?: object }[];
  isTourist?: boolean;
}

/** A screen of the casual games over the tabs, for 小明. Needs fake timers. */
export async function openGameScreen(route: Route, scene: GameScene = {}) {
  const { answers = {}, config = {}, games, actions = [] } = scene;
  const app = await openScreens({
    real: route === 'WordTypes' ? [route, 'WordUpload'] : [route, 'ChampionshipRule'],
    stack: ['BottomTabScreen'],
    reply: byPath(answers, ok(null)),
    prepare: ({ dispatch }) => {
      dispatch(signIn(ming, scene.isTourist));
      dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, data: config });
      if (games)
        dispatch({
          type: newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES,
          response: { data: { type_list: games } },
        });
      for (const action of actions) dispatch(action);
    },
  });
  await app.open(route, scene.params);
  return {
    ...app,
    entries: () => app.host.sent('enterRoom'),
    reports: (): string[] => app.host.sent('ACTION_REPORT_EVENT').map(({ event }) => event),
    queries: (path: string) => app.asked(path).map(({ url }) => new URL(url).search.slice(1)),
  };
}
