/*
 * Shows a slider that moves in whole steps from 6 to 40 and a disabled one fixed at 0.6.
 */
import { useState } from 'react';
import { Slider } from '@/ui/controls/Slider';

export const title = '滑块';

function FontSize() {
  const [size, setSize] = useState(16);
  return (
    <Slider width={260} value={size} minimumValue={6} maximumValue={40} step={1} onValueChange={setSize} />
  );
}

export const examples = {
  整数: () => <FontSize />,
  不能改: () => <Slider width={260} value={0.6} disabled />,
};
