import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { JumpOverButton } from '@/features/login/launcher/JumpOverButton';
import { LauncherTool } from '@/features/login/launcher/LauncherTool';
import { LauncherUI } from '@/features/login/launcher/LauncherUI';
import { hasCards, isCurrent } from '@/features/login/launcher/launcherConfig';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { uncoverSplash } from './EarlyPicture';
import type { Launch } from './startLaunch';

interface LaunchFaceProps extends Launch {
  onSkip: () => void;
  onOpenLink: (link: string) => void;
}

/** What the server wants people to see first, or the picture that comes with the app. */
export function LaunchFace({ config, isDefaultImage, onSkip, onOpenLink }: LaunchFaceProps) {
  const activity = config?.activity;
  const openActivity = () => {
    if (isDefaultImage) return;
    onPress(() => {
      if (activity?.url && isCurrent(activity)) onOpenLink(activity.url);
    });
  };
  return (
    <View style={styles.fill}>
      {config && hasCards(config) ? (
        <LauncherUI launcherData={config} onClickLauncher={(link) => onPress(() => onOpenLink(link))} />
      ) : (
        <LaunchImage />
      )}
      {!config?.templet_type ? (
        <Pressable accessible={false} onPress={openActivity} style={styles.fill} testID="launch-image" />
      ) : null}
      {config?.is_jump ? <JumpOverButton txtPosition={config.txt_position} doAcross={onSkip} /> : null}
    </View>
  );
}

/** The system may have deleted the cached file since it was found. */
function LaunchImage() {
  const source = useAppSelector((state) => state.configReducer.launcherSource);
  const [isBroken, setIsBroken] = useState(false);
  return (
    <CachedImage
      source={isBroken ? LauncherTool._getDefaultLauncher() : source}
      style={styles.fill}
      onLoad={uncoverSplash}
      onError={() => setIsBroken(true)}
    />
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
});
