import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { sendMessage, showToast } from '@/core/host/rnToNativeUtils';
import { uploadPicture } from '@/core/host/uploads';
import { tranlationText } from '@/core/language/tranlation';
import { closeRoute, routeBelow } from '@/core/routing/navigation';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { watchSignIn } from '@/core/store/signIn';
import type { RootState } from '@/core/store/types';
import { tellFirstProblem } from '@/features/login/shared/forms/tellFirstProblem';
import { refreshUser } from '@/socialData/state/refreshUser';
import { useHostMessage } from '@/ui/hooks/useHostMessage';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import { useMount } from '@/ui/hooks/useMount';

declare global {
  interface Endpoints {
    [apiPaths.API_CREATE_GROUP_V2]: {
      body: {
        name: string;
        short_name: string;
        desc: string;
        lc_id?: string;
        image?: string;
        image_id?: string;
      };
    };
  }
}

export interface FamilyForm {
  groupName: string;
  groupShortName: string;
  groupDes: string;
  /** The picked icon's path; "" for none. */
  headeImage: string;
}

interface Attempt {
  form: FamilyForm;
  /** Runs until the host has answered. */
  timer?: ReturnType<typeof setTimeout>;
}

const HOST_TIMEOUT = 20_000;

function hasProblem({ groupName, groupShortName, groupDes }: FamilyForm, state: RootState): boolean {
  const level = state.userInfoReducer.data?.game?.level ?? 0;
  const lowestLevel = state.checkRegisterReducer.data?.create_family?.limitation?.level ?? 0;
  return tellFirstProblem([
    [!groupName.trim(), '输入家族名称'],
    [!groupShortName, '输入家族简称'],
    [!/^[\u4e00-\u9fa5]{2}$/.test(groupShortName), '家族简称为2个汉字'],
    [!groupDes, '请输入家族介绍'],
    [Number(level) < Number(lowestLevel), '等级不足，无法创建'],
  ]);
}

/** Founds a family: the host makes its conversation, then the icon is uploaded, then the server is asked. */
export function useFounding(): (form: FamilyForm) => void {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { key } = useRoute();
  const isOpen = useIsOpen();
  const attempt = useRef<Attempt>(undefined);
  const conversationId = useRef<string>(undefined);

  const end = () => {
    if (!attempt.current) return;
    clearTimeout(attempt.current.timer);
    attempt.current = undefined;
    dispatch({ type: actionType.HIDE_LOADING });
  };
  const giveUp = (reason?: string) => {
    showToast(reason || tranlationText('创建家族失败'));
    end();
  };
  useMount(() => end);

  const leave = () => {
    const opener = routeBelow(key);
    closeRoute(key);
    if (opener?.name === 'GroupList') closeRoute(opener.key);
  };
  const create = async ({ groupName, groupShortName, groupDes, headeImage }: FamilyForm) => {
    const isSameUser = watchSignIn(store.getState);
    const icon = headeImage ? await uploadPicture(headeImage) : null;
    if (!isOpen() || !isSameUser()) return end();
    dispatch(
      callApi({
        api: apiPaths.API_CREATE_GROUP_V2,
        body: {
          name: groupName,
          short_name: groupShortName,
          desc: groupDes,
          ...(conversationId.current && { lc_id: conversationId.current }),
          ...(icon && { image: icon.file_url }),
          ...(icon?.file_id && { image_id: icon.file_id }),
        },
        loading: true,
        success: ({ message }) => {
          if (message) showToast(message);
          leave();
        },
        finallyCallback: () => dispatch(refreshUser()),
        done: end,
      }),
    );
  };

  useHostMessage('ACTION_CREATE_FAMILY_CONVERSATION', (answer) => {
    const waiting = attempt.current;
    if (waiting?.timer === undefined) return;
    clearTimeout(waiting.timer);
    waiting.timer = undefined;
    if (answer.useleancloud) {
      if (!answer.conversationId) return giveUp(answer.reason);
      conversationId.current = answer.conversationId;
    }
    create(waiting.form);
  });

  return (form) => {
    if (attempt.current || hasProblem(form, store.getState())) return;
    attempt.current = { form, timer: setTimeout(() => giveUp(), HOST_TIMEOUT) };
    sendMessage({ action: 'ACTION_CREATE_FAMILY_CONVERSATION', type: 'RN_Native', options: null });
    dispatch({ type: actionType.SHOW_LOADING });
  };
}
