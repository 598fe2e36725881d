import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { uncoverSplash } from '@/features/login/splash/EarlyPicture';
import { GREY_COLOR_3, GREY_COLOR_7 } from '@/ui/theme/theme';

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
