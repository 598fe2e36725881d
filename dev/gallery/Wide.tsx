import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface WideProps {
  color?: string;
  height?: number;
  children: ReactNode;
}

/** Lets an example reach both edges of the window, as bars and rows do on a page. */
export function Wide({ color = '#fff', height, children }: WideProps) {
  return <View style={[styles.wide, { backgroundColor: color, height }]}>{children}</View>;
}

const styles = StyleSheet.create({ wide: { marginHorizontal: -16, overflow: 'hidden' } });
