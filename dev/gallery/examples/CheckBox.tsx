import { CheckBox } from '@/ui/controls/CheckBox';

export const title = '勾选框';

export const examples = {
  两种状态: () => (
    <>
      <CheckBox onClick={() => {}} rightText="阿花" />
      <CheckBox
        isChecked
        onClick={() => {}}
        rightText="名字特别特别长的玩家一二三四五六七八九十一二三四五六"
      />
    </>
  ),
  不能改: () => <CheckBox isChecked disabled onClick={() => {}} leftText="已经是好友" />,
};
