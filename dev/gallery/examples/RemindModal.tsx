/*
 * Opens the reminder dialog with one or two buttons, with and without a title, and with text that
 * runs over several lines.
 */
import { RemindModal, type RemindModalProps } from '@/ui/dialog/RemindModal';
import { Opener } from '../Opener';

export const title = '提醒对话框';

/**
 * visible and onClose follow the spread, so Opener controls them even if an example passes its
 * own.
 */
const example = (props: RemindModalProps) => () => (
  <Opener>{({ visible, close }) => <RemindModal {...props} visible={visible} onClose={close} />}</Opener>
);

export const examples = {
  两个按钮: example({
    remindText: '确定要删除这条动态吗？',
    leftButtonText: '取消',
    rightButtonText: '删除',
  }),
  只有一个按钮: example({ remindText: '操作成功', animationType: 'fade' }),
  带标题: example({
    title: '提示',
    remindText: '是否要保存更改？',
    leftButtonText: '不保存',
    rightButtonText: '保存更改',
  }),
  很长的文字: example({
    title: '登录已过期',
    remindText: '你的账号在另一台设备上登录了。如果不是你本人操作，请尽快修改密码，并检查受信任的设备列表。',
    leftButtonText: '取消',
    rightButtonText: '去登录',
  }),
};
