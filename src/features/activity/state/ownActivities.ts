/*
 * Fetches the user's own activities and the templates for new ones, and changes or deletes a
 * single activity. Each function builds a request whose success is an action type, so the outcome
 * reaches the screen through the reducers.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { refresh } from '@/core/api/refresh';
import type { Activity } from './Activity';

/** `get_type` 2 asks for the activities that the user has joined, the others for those created. */
export const getMyActivities = (get_type: 1 | 2 | 3, page: number): CallApiOptions => ({
  api: apiPaths.API_NOTIFY_FROM_USER_LIST,
  method: 'GET',
  body: { get_type, page, limit: 10 },
  success: actionType.UPDATE_NOTIFY_FROM_USER_LIST,
});

export const getTemplates = () =>
  refresh('activity templates', {
    api: apiPaths.API_NOTIFY_MODEL_LIST,
    method: 'GET',
    success: actionType.UPDATE_NOTIFY_MODEL_LIST,
  });

/**
 * The id is part of the key, so deleting one activity does not stand in the way of deleting
 * another.
 */
export const deleteActivity = ({ _id }: Activity) =>
  callOnce(`delete activity:${_id}`, {
    api: apiPaths.API_NOTIFY_FROM_USER_DELETE,
    body: { activity_id: _id },
    success: actionType.DELETE_NOTIFY_FROM_USER,
  });

/**
 * Sends the opposite of what the given activity says: in_room 1 sends 0, and 0 or a missing value
 * sends 1. A stale activity would therefore repeat the former choice.
 */
export const toggleInRoom = ({ _id, room_id, in_room }: Activity) =>
  callOnce(`activity in room:${_id}`, {
    api: apiPaths.API_NOTIFY_FROM_USER_UPDATE_IN_ROOM,
    body: { activity_id: _id, room_id, in_room: in_room ? 0 : 1 },
    success: actionType.UPDATE_NOTIFY_FROM_USER_IN_ROOM,
  });
