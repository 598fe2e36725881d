/*
 * Compares an ordinary name with one whose letters carry stacked combining marks, three of them on
 * the Z.
 */
import { SafeText } from '@/ui/text/SafeText';

export const title = '用户写的文字';

const names = ['快乐星球家族', 'Z\u0301\u0302\u0303a\u0300\u0304l\u0306g\u0307o\u0308 家族'];

export const examples = {
  普通文字和很多符号: () => (
    <>
      {names.map((name) => (
        <SafeText key={name} style={{ fontSize: 16, backgroundColor: '#F4F1FF' }}>
          {name}
        </SafeText>
      ))}
    </>
  ),
};
