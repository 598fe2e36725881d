import type { AppThunk } from '@/core/store/types';
import * as localDatabase from '../localDatabase';
import { updateUserRemark, updateUserRemarkList } from './friendActions';

/** Keeps a remark that the server has taken: in the friend list, the database and the map of remarks. */
export const storeRemark =
  (id: string, remark: string): AppThunk =>
  (dispatch) => {
    dispatch(updateUserRemark({ id, remark }));
    localDatabase.updateUserRemark(id, remark, () => {
      localDatabase.realmUpdateRemarksList((remarks) => dispatch(updateUserRemarkList(remarks)));
    });
  };
