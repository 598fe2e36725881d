import { memo, type RefObject, useEffect, useState } from 'react';
import { findNodeHandle, Platform, StyleSheet, type View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { NewBlurView } from '@/ui/pictures/NewBlurView';

/** The page's native view must exist before Android can blur it. */
const HANDLE_DELAY = 100;

/** A dark blur of the page. Only Android has to be told which view that is. */
export const PlanetModalBlur = memo(function PlanetModalBlur({ page }: { page: RefObject<View | null> }) {
  const needsHandle = Platform.OS === 'android';
  const [viewRef, setViewRef] = useState<number | null>(null);
  useEffect(() => {
    if (!needsHandle) return;
    const timer = setTimeout(() => setViewRef(findNodeHandle(page.current)), HANDLE_DELAY);
    return () => clearTimeout(timer);
  }, [needsHandle, page]);

  if (needsHandle && !viewRef) return null;
  return (
    <NewBlurView
      viewRef={viewRef}
      blurType="dark"
      blurAmount={10}
      blurRadius={isIOS() ? 10 : 1}
      opacity={0.7}
      style={StyleSheet.absoluteFill}
    />
  );
});
