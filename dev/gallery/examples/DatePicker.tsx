import { useState } from 'react';
import { Text } from 'react-native';
import { DatePicker, type DatePickerProps } from '@/ui/dialog/DatePicker';
import { textStyles } from '@/ui/theme/theme';
import { Opener } from '../Opener';

export const title = '日期选择';

const example = (props: Partial<DatePickerProps>) => () => {
  const [date, setDate] = useState(new Date(2001, 1, 28, 20, 30));
  return (
    <>
      <Text style={[textStyles.body, { marginBottom: 10 }]}>{date.toLocaleString('zh-CN')}</Text>
      <Opener label="更改">
        {({ visible, close }) => (
          <DatePicker {...props} date={date} visible={visible} onClose={close} onPressSure={setDate} />
        )}
      </Opener>
    </>
  );
};

export const examples = {
  生日: example({ mode: 'date', maximumDate: new Date() }),
  时间: example({ mode: 'time' }),
  先日期后时间: example({ mode: 'datetime' }),
};
