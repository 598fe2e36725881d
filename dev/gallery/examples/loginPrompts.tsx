import { AggrementModal } from '@/login/prompts/AggrementModal';
import { LoginGiftModal } from '@/login/prompts/LoginGiftModal';
import { SetPasswordModal } from '@/login/prompts/SetPasswordModal';
import { SetPasswordModalV2 } from '@/login/prompts/SetPasswordModalV2';
import { useAppDispatch } from '@/store/connect';
import { Opener } from '../Opener';

export const title = '登录提示';

export const examples = {
  同意协议: () => (
    <Opener>{({ visible, close }) => <AggrementModal visible={visible} onClick={close} />}</Opener>
  ),
  游客礼包: () => {
    const dispatch = useAppDispatch();
    return (
      <Opener>
        {({ visible, close }) => <LoginGiftModal visible={visible} onClick={close} dispatch={dispatch} />}
      </Opener>
    );
  },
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
