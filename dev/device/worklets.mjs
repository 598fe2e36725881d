import vm from 'node:vm';

/** The compiler names a worklet after its package and file. Some of the packages' are meant for both threads. */
const OF_THE_APP = /^function (?!\w*reactNative)(\w+)/;

/**
 * Here a worklet runs as plain script and may call anything; on a device's UI thread it can call only other
 * worklets. So each one is looked at when it is made: the compiler gives it what it captures, then its source.
 */
export function watchWorklets(context, onFault) {
  Object.defineProperty(vm.runInContext('Function.prototype', context), '__initData', {
    set(value) {
      Object.defineProperty(this, '__initData', { value, writable: true, enumerable: true });
      const [, worklet] = OF_THE_APP.exec(value?.code) ?? [];
      if (!worklet) return;
      for (const [name, captured] of Object.entries(this.__closure ?? {})) {
        const isPlain = typeof captured === 'function' && !captured.__workletHash;
        if (isPlain && new RegExp(`(?<![\\w.])${name}(\\?\\.)?\\(`).test(value.code))
          onFault(`the worklet ${worklet} calls ${name}, which is no worklet`);
      }
    },
  });
}
