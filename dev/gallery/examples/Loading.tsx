/*
 * Shows the progress box inside a fixed area of the page, with its default text and with a longer
 * one.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Loading, type LoadingHandle, type LoadingParameters } from '@/ui/dialog/Loading';

export const title = '进度框';

const example = (parameters: LoadingParameters) => () => {
  const loading = useRef<LoadingHandle>(null);
  // The box opens through its ref, which is set only after mounting, hence the effect; the empty
  // list makes it run once per mount.
  useEffect(() => loading.current?.show(parameters), []);
  return (
    <View style={{ height: 160, overflow: 'hidden', borderRadius: 16 }}>
      <Loading ref={loading} container={{ width: '100%', height: 160 }} />
    </View>
  );
};

export const examples = {
  默认: example({}),
  较长的文字: example({ loadingTitle: '正在上传第 3 张，共 9 张...' }),
};
