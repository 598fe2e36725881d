/*
 * Opens the login dialogs one at a time, each closed by the function Opener provides. The gift
 * dialog gets a dispatch that answers on the spot from a fixed list, while the password dialogs
 * use the store's own dispatch.
 */
import { useAppDispatch } from '@/core/store/connect';
import type { AppDispatch, CallApiAction } from '@/core/store/types';
import { AggrementModal } from '@/features/login/shared/prompts/AggrementModal';
import { LoginGiftModal } from '@/features/login/shared/prompts/LoginGiftModal';
import { SetPasswordModal } from '@/features/login/shared/prompts/SetPasswordModal';
import { SetPasswordModalV2 } from '@/features/login/shared/prompts/SetPasswordModalV2';
import { Opener } from '../Opener';
import { pictures } from '../pictures';

export const title = '登录提示';

/**
 * The name serves as both label and picture name, so each gift gets its own address.
 */
const gifts = ['頭像框', '金幣 x500', '入場特效', '寵物蛋'].map((name_zh_TW) => ({
  name_zh_TW,
  url: pictures.avatar(name_zh_TW).uri,
}));

/** The gallery has no service to ask. */
const answerGifts = (({ payload }: CallApiAction) =>
  (payload.success as (answer: object) => void)({ data: { list: gifts } })) as AppDispatch;

export const examples = {
  同意协议: () => (
    <Opener>{({ visible, close }) => <AggrementModal visible={visible} onClick={close} />}</Opener>
  ),
  // answerGifts never reaches the store: it calls the action's payload.success at once with {
  // data: { list: gifts } }, so the dialog must dispatch actions that carry that callback.
  游客礼包: () => (
    <Opener>
      {({ visible, close }) => <LoginGiftModal visible={visible} onClick={close} dispatch={answerGifts} />}
    </Opener>
  ),
  // useAppDispatch needs the store's Provider above it, which Gallery supplies. It is called here,
  // outside Opener's render function, so it runs in the example's own component.
  设置密码: () => {
    const dispatch = useAppDispatch();
    return (
      <Opener>
        {({ visible, close }) => (
          <SetPasswordModal visible={visible} uid={100001} dispatch={dispatch} onPress={close} />
        )}
      </Opener>
    );
  },
  // The uid and password are passed in ready-made, so the dialog has something to show without a
  // request.
  系统生成的密码: () => {
    const dispatch = useAppDispatch();
    return (
      <Opener>
        {({ visible, close }) => (
          <SetPasswordModalV2
            visible={visible}
            pwData={{ uid: 100001, new_pw: 'vu100001' }}
            dispatch={dispatch}
            onPress={close}
          />
        )}
      </Opener>
    );
  },
};
