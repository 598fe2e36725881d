/*
 * Opens the option sheet with different titles, colours and lengths, including a list of eight
 * with one name too long for a line.
 */
import { OptionModalView, type OptionSheetProps } from '@/ui/dialog/OptionModalView';
import { Opener } from '../Opener';

export const title = '操作面板';

/**
 * Choosing an option and dismissing the sheet both end in the same close, so callers give neither
 * handler.
 */
const example = (props: Omit<OptionSheetProps, 'onClose'>) => () => (
  <Opener>
    {({ visible, close }) => (
      <OptionModalView {...props} visible={visible} onClose={close} selectItemFunc={close} />
    )}
  </Opener>
);

export const examples = {
  选照片: example({ optionArray: ['拍照', '从相册选择'] }),
  带标题: example({ title: '取消关注 阿花？', optionArray: ['确认'] }),
  危险操作: example({ optionArray: ['举报', '删除评论'], optionTextColor: 'rgb(233, 28, 28)' }),
  很多选项: example({
    title: '选择一个主题',
    optionArray: [
      '星空',
      '海边的夏天',
      '糖果屋',
      '一个名字特别特别长长到一行根本放不下的主题房间',
      '深夜食堂',
      '樱花',
      '雪国',
      '极光',
    ],
  }),
};
