/*
 * Opens AI picture screens signed in, with every request to one operator path answered from a
 * table keyed by the query's `action`. The small builders make data for such answers, and the
 * returned helpers read back what was asked.
 */
import { type HttpReply, ok, queryOf } from './http';
import { openSignedIn, type Scene } from './signedIn';

const OPERATOR = '/activity/operator';

/**
 * `more` is spread last, so a test can replace any default, even `_id`.
 */
export const order = (_id: string, more: object = {}) => ({
  _id,
  generate_status: 'success',
  original_image_url: `https://a.example/photo${_id}`,
  generated_image_url: `https://a.example/result${_id}`,
  ...more,
});

export const allowance = (stats: object = {}) =>
  ok({ stats: { max_saved_avatars: 5, ...stats }, supports: [{ type: 'anime', name: '动漫' }] });

type Replies = Record<
  string,
  HttpReply | ((query: Record<string, string>) => HttpReply | Promise<HttpReply>)
>;

/** A screen of the AI pictures, against a server that answers by `action`. */
export async function openPictures(route: Scene['route'], replies: Replies, scene: Scene = {}) {
  const app = await openSignedIn({
    ...scene,
    route,
    answers: {
      [OPERATOR]: (call) => {
        const query = queryOf(call);
        // Looked up at each request, so an entry changed later counts from then on; an action
        // without an entry gets a plain ok().
        const reply = replies[query.action!] ?? ok();
        return typeof reply === 'function' ? reply(query) : reply;
      },
    },
  });
  return {
    ...app,
    sent: (action: string) =>
      app
        .asked(OPERATOR)
        .map(queryOf)
        .filter((query) => query.action === action),
    overlays: () => app.store.getState().loading.count,
  };
}
