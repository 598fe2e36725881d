/*
 * Tries the number badge with one, two and three digits and with text, then with 0 and -3, where a
 * fixed height keeps the otherwise empty example visible.
 */
import { View } from 'react-native';
import { RedHot } from '@/ui/controls/RedHot';

export const title = '数字角标';

export const examples = {
  '7、42、100 和文字': () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <RedHot number={7} />
      <RedHot number={42} />
      <RedHot number={100} />
      <RedHot number="99+" />
    </View>
  ),
  '0 和负数不显示': () => (
    <View style={{ height: 20 }}>
      <RedHot number={0} />
      <RedHot number={-3} />
    </View>
  ),
};
