/*
 * Plays a gift animation over a box and lets a tap on the text send the next one. The state holds
 * the gift entry, which reaches the view as a JSON string.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GiftAnimateView } from '@/ui/hostViews/GiftAnimateView';
import { textStyles } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '全屏礼物';

export const examples = {
  再送一次: function Gift() {
    // Each tap swaps rocket and rose and takes a new time, so the string changes. The overlay
    // covers the text, and only pointerEvents "none" lets the tap through.
    const [entry, setEntry] = useState({ type: 'rocket', updateTime: Date.now() });
    return (
      <Wide height={260}>
        <Text
          style={[textStyles.body, { padding: 16 }]}
          onPress={() =>
            setEntry({ type: entry.type === 'rocket' ? 'rose' : 'rocket', updateTime: Date.now() })
          }
        >
          送礼物
        </Text>
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <GiftAnimateView addGiftType={JSON.stringify(entry)} style={StyleSheet.absoluteFill} />
        </View>
      </Wide>
    );
  },
};
