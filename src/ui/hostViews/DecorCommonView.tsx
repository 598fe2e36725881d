import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { hostView } from '@/core/platform/host';
import { Decoration } from './standInViews/Decoration';
import { type PlayHandle, usePlayStatus } from './usePlayStatus';

interface DecorLayoutEvent {
  nativeEvent: { width: number };
}

export interface DecorCommonViewProps {
  ref?: Ref<PlayHandle>;
  /** JSON text of {decor, type}, with what the kind needs besides. */
  decorJson?: string;
  /** Without a width, the view becomes as wide as its content. */
  style?: StyleProp<ViewStyle>;
  onLayoutResult?: (event: DecorLayoutEvent) => void;
}

/** Effects over a page, couple decorations, pendants beside a name. */
export function DecorCommonView({ ref, decorJson, style, onLayoutResult }: DecorCommonViewProps) {
  const status = usePlayStatus(ref);
  // The host measures nothing in a view without any width.
  const [layoutW, setLayoutW] = useState(1);

  const ownStyle = StyleSheet.flatten(style) ?? {};
  const takesWidth = layoutW !== 0 && ownStyle.width === undefined;
  const HostDecorView = hostView('DecorCommonView') ?? Decoration;
  return (
    <HostDecorView
      style={takesWidth ? { ...ownStyle, width: layoutW } : ownStyle}
      decorJson={decorJson}
      onLayoutResult={(event) => {
        setLayoutW(event.nativeEvent.width);
        onLayoutResult?.(event);
      }}
      setAction={status}
    />
  );
}
