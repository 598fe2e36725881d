/*
 * Builds the requests that read and change a user's generated pictures, and the thunks that send
 * them. The builders put a kind's `type` and an action into the body of the shared `operator`
 * request and send nothing themselves; the thunks hand the result to `askForUser`. Paging is read
 * from the state at the moment a request is built, so a builder needs the current state. Deleting
 * and hiding touch the store in the success callback, after the server has agreed. `setAvatar`
 * goes to the profile endpoint instead and then reloads what depends on the picture.
 */
import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import { type ApiResponse, type CallApiOptions, callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import type { AppThunk, RootState } from '@/core/store/types';
import { avatorHistoryRequest } from '@/features/profile/state/profileRequests';
import { refreshUser } from '@/socialData/state/refreshUser';
import { selectAcatorHistory, updateAiCpAvatarHideStatus } from '@/socialData/state/userActions';
import type { PictureCommand } from './pictureAnswers';
import { couplePhotos, invitations, type PictureKind, type PictureList } from './pictureKinds';

const operator = { api: apiPaths.API_OPERATE_ACTIVITY_OPERATOR, method: 'GET' } as const;

/**
 * `type` is spread in after the command, so the kind decides it even if a command held a field of
 * that name.
 */
export const commandRequest = (
  { type }: PictureKind,
  command: PictureCommand,
  success: (response: ApiResponse) => void,
): CallApiOptions<'/activity/operator#ai_command'> => ({ ...operator, body: { ...command, type }, success });

export const configRequest = ({ type, takesConfig }: PictureKind): CallApiOptions => ({
  ...operator,
  body: { action: 'info', type },
  success: takesConfig,
});

export const getAiAvatorConfig = (kind: PictureKind) => askForUser(configRequest(kind));

/**
 * Without a `page` the spread adds nothing, and the body holds just `action` and `type`.
 */
const listRequest = (
  { type }: PictureKind,
  { action, success }: PictureList,
  page?: { limit: number; skip: number },
): CallApiOptions<'/activity/operator#ai_list'> => ({
  ...operator,
  body: { ...page, action, type },
  success,
});

/**
 * Keeps the stored `limit` but starts at 0, however far the list has been read. A list without
 * `pageOf` is asked for without paging fields.
 */
export function firstPageRequest(kind: PictureKind, list: PictureList, state: RootState) {
  const page = list.pageOf?.(state);
  return listRequest(kind, list, page && { limit: page.limit, skip: 0 });
}

/**
 * Null means that there is nothing more to ask for: the list has no paging, or its last page is
 * in. Otherwise the stored `skip` is that of the page already read, so limit 20 and skip 40 ask
 * for skip 60.
 */
export function nextPageRequest(kind: PictureKind, list: PictureList, state: RootState) {
  const page = list.pageOf?.(state);
  if (!page || page.isLast) return null;
  const { limit, skip } = page;
  return listRequest(kind, list, { limit, skip: limit + skip });
}

export const getInviteList = (): AppThunk => (dispatch, getState) =>
  dispatch(askForUser(firstPageRequest(couplePhotos, invitations, getState())));

/** The answer renews the head of the list and leaves the later pages. */
export const pollFirstPage =
  (kind: PictureKind, list: PictureList): AppThunk =>
  (dispatch, getState) =>
    dispatch(askForUser({ ...firstPageRequest(kind, list, getState()), others: { refreshFirstPage: true } }));

export const deleteAIAvators =
  (kind: PictureKind, order_ids: readonly string[], onDeleted: () => void): AppThunk =>
  (dispatch) => {
    // The ids travel as one string: ['a', 'b'] becomes "a,b".
    const command: PictureCommand = { order_ids: order_ids.join(','), action: 'delete_avatar' };
    const request = commandRequest(kind, command, ({ message }) => {
      dispatch(kind.remove({ order_ids }));
      toast(message ?? '');
      onDeleted();
    });
    dispatch(askForUser({ ...request, loading: true }));
  };

export const setPrivacy =
  (order_id: string, hide: boolean): AppThunk =>
  (dispatch) => {
    // The server is sent 1 or 0, while the store below takes the boolean.
    const command: PictureCommand = { action: 'hide_order', hide: hide ? 1 : 0, order_id };
    const request = commandRequest(couplePhotos, command, ({ message }) => {
      toast(message || '设置成功');
      dispatch(updateAiCpAvatarHideStatus({ hide_status: hide, order_id }));
    });
    dispatch(askForUser({ ...request, loading: true }));
  };

/** Makes a picture the user's own; `objectId` is its id in the history of avatars. */
export const setAvatar =
  (avatar: string, objectId: string): AppThunk =>
  (dispatch, getState) => {
    // The profile request repeats the stored name and gender beside the new picture, so nothing is
    // sent before the user is loaded.
    const user = getState().userInfoReducer.data;
    if (!user || !avatar) return;
    // Selects by id alone, since the success callback has already given the picture's url. It is
    // handed to the history request to run at its end.
    const markCurrent = () => dispatch(selectAcatorHistory({ id: objectId, url: null }));
    dispatch(
      askForUser({
        api: apiPaths.API_CHANGE_PROFILE,
        body: { avatar, objectId, gender: user.sex, name: user.name },
        loading: true,
        success: ({ message }) => {
          // Both answers may take their time, and the profile's editor would save the picture from before.
          dispatch(selectAcatorHistory({ id: objectId, url: avatar }));
          dispatch(callApi({ ...avatorHistoryRequest(user.id), finallyCallback: markCurrent }));
          dispatch(refreshUser());
          toast(message || '设置成功');
        },
      }),
    );
  };
