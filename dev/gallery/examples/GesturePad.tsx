/*
 * Tries the pattern pad with and without its warning look and prints the pattern it reports on
 * finishing.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { GesturePad } from '@/ui/controls/GesturePad';

export const title = '手势密码板';

/**
 * Each call returns a separate component, so each pad has its own state.
 */
const example = (isWarning: boolean) => () => {
  const [pattern, setPattern] = useState('');
  return (
    <View style={{ alignItems: 'center' }}>
      <GesturePad isWarning={isWarning} onFinish={setPattern} />
      <Text>{pattern || '画一个图案'}</Text>
    </View>
  );
};

export const examples = { 默认: example(false), 错误: example(true) };
