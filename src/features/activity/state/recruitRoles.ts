import { Map as ImmutableMap } from 'immutable';
import { tranlationText } from '@/core/language/tranlation';

export interface RecruitRole {
  type: string;
  title: string;
  /** what the role may write in its offer */
  placeholder: string;
}

const roles = [
  ['sponsor', '赞助商', '我的赞助是XXXX，我需要XXX'],
  ['partner', '合作方', '我可以为本次活动提供XXX帮助'],
  ['grapher', '制图', '我擅长绘制XXX类型的图，我可以在X天内出图。需要你提供xxxx'],
  ['host', '主持人', '我主持过XXX类型的活动，可以很好的胜任本次活动的主持任务。需要你提供xxxx'],
] as const;

/** In the language of the device. */
export const makeRecruitMap = (): ImmutableMap<string, RecruitRole> =>
  ImmutableMap(
    roles.map(([type, title, placeholder]): [string, RecruitRole] => [
      type,
      { type, title: tranlationText(title), placeholder: tranlationText(placeholder) },
    ]),
  );
