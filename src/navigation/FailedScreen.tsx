import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { GREY_COLOR_3, GREY_COLOR_7 } from '@/components/theme';
import { uncoverSplash } from '@/login/splash/EarlyPicture';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';

/** Stands where a page could not be drawn, and draws it again when tapped. */
export function FailedScreen({ retry }: { retry: () => void }) {
  // If the page is the splash screen, nothing else takes the launch picture away.
  useEffect(uncoverSplash, []);
  return (
    <Pressable accessibilityRole="button" onPress={retry} style={styles.page}>
      <Image
        source={require('@assets/img/icon_webview_error.png')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.text}>{tranlationText('重新加载')}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: GREY_COLOR_3 },
  picture: { width: scaleSizeW(250), height: scaleSizeW(250) },
  text: { marginTop: scaleSizeW(24), fontSize: setSpText(28), color: GREY_COLOR_7 },
});
