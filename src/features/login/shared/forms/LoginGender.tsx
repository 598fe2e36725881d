import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

export interface LoginGenderProps extends Pick<ChoiceRowProps, 'onPress' | 'styleContainer'> {
  /** 1 he, 2 she, 3 not told; anything else asks for a choice. */
  gender?: number;
}

const names: { [gender: number]: string | undefined } = { 1: '男', 2: '女', 3: '暂不设置' };

export const LoginGender = ({ gender = 1, ...row }: LoginGenderProps) => (
  <ChoiceRow text={names[gender] ?? '请选择性别'} {...row} />
);
