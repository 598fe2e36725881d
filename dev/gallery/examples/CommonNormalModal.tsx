import { CommonNormalModal, type CommonNormalModalProps } from '@/ui/dialog/CommonNormalModal';
import { Opener } from '../Opener';

export const title = '卡片对话框';

const example = (props: CommonNormalModalProps) => () => (
  <Opener>
    {({ visible, close }) => (
      <CommonNormalModal
        {...props}
        visible={visible}
        onClose={close}
        cancelFunc={close}
        confirmFunc={close}
      />
    )}
  </Opener>
);

export const examples = {
  只有内容: example({
    message: '第一次来玩？要不要先看看新手教程？',
    confirmMessage: '去看看',
    cancelMessage: '以后再说',
  }),
  带标题: example({
    title: '绑定邮箱',
    message: '绑定后可以用邮箱找回密码，也更安全。',
    confirmMessage: '去绑定',
  }),
};
