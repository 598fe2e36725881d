/*
 * Shows the page header with text, icons or custom parts at its sides, on several backgrounds. The
 * examples differ only in the props passed through one helper.
 */
import { Text } from 'react-native';
import { PageHeader, type PageHeaderProps } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '页面标题栏';

/**
 * The colour goes to the surrounding box, not the header; the transparent example needs it, since
 * the page behind shows through there.
 */
const example = (props: PageHeaderProps, color?: string) => () => (
  <Wide color={color}>
    <PageHeader {...props} />
  </Wide>
);

/**
 * Shared by the white examples, which spread it first and then add their own props.
 */
const white = { containerStyle: { backgroundColor: '#fff' }, themeTextStyle: { color: colors.strong } };

export const examples = {
  只有返回: example({}),
  很长的标题: example({ title: '名字特别特别长的家族一二三四五六七八九十的成员列表', rightText: '保存' }),
  白底: example({
    ...white,
    title: '编辑个人信息',
    rightText: '保存',
    rightTextStyle: { color: colors.main },
  }),
  右边是图标: example({ ...white, title: '话题', rightIcon: iconGlyphs.share }),
  文字返回: example({ title: '选择照片', leftText: '取消', rightText: '完成' }),
  透明: example(
    { title: '家族', containerStyle: { backgroundColor: 'transparent' }, rightIcon: iconGlyphs.help },
    colors.deep,
  ),
  自己画的中间和右边: example({
    // Both parts are passed as functions that return an element, not as elements.
    centerComponent: () => <Text style={{ color: '#fff', marginLeft: 24 }}>★ 自定义 ★</Text>,
    rightComponent: () => <Text style={{ color: '#fff', margin: 12 }}>右边</Text>,
  }),
};
