/*
 * Shows a room's deed as a framed certificate and hands the deed to the host app when the share
 * button is pressed. The deed is read once from the route's parameters, and the same object feeds
 * both the certificate and the message to the host. Its fields may be missing, so the certificate
 * fills in empty texts, while `certificateText` and `sealDate` supply the wording and the date.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { RoomDeed } from '@/core/platform/hostTypes';
import type { ScreenProps } from '@/core/routing/routes';
import { setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { ReactButton } from '@/ui/controls/ReactButton';
import { PageHeader } from '@/ui/page/PageHeader';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { colors, gradients, radii } from '@/ui/theme/theme';
import { certificateText, readDeed, sealDate } from './roomDeed';

/**
 * Merges into the global route table, from which `ScreenProps` takes the type of `route.params`.
 * The key has to be the same name that the component passes to `ScreenProps`.
 */
declare global {
  interface RouteParams {
    HousePropertyCard: { data: RoomDeed };
  }
}

/** The deed of a room as a certificate, to show off. */
export default function HousePropertyCard({ route }: ScreenProps<'HousePropertyCard'>) {
  // The function given to `useState` runs only for the first render. The deed therefore stays the
  // same object while the page is mounted, even if the route gets new parameters.
  const [deed] = useState(() => readDeed(route.params?.data));
  // The background is positioned absolutely and comes first in the stage, so it takes no room in
  // the layout and the certificate and the button are drawn over it.
  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('我的房契')} />
      <View style={styles.stage}>
        <CachedImage
          source={require('@assets/img/ownedRooms/ic_house_bg.jpg')}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        <Certificate deed={deed} />
        <ReactButton
          colorsArray={gradients.gold}
          noRepeatTime={0}
          onPress={() => sendMessage({ action: 'SHARE_HOUSE_DEEDS', params: deed, options: null })}
          style={styles.share}
        >
          <Text style={styles.shareText}>{tranlationText('炫耀一下')}</Text>
        </ReactButton>
      </View>
    </View>
  );
}

/**
 * Has the same layering as the page: the paper fills the frame behind the title and the text. Only
 * the part below the title scrolls, so a long text can't push the title out of the frame.
 */
function Certificate({ deed }: { deed: Partial<RoomDeed> }) {
  // The defaults keep the word "undefined" out of the lines for name, room and id. `image` has
  // none and goes to `UserPicture` as it is.
  const { name = '', uid = '', room_id = '', image } = deed;
  // The text comes in two parts because the holder's name stands between them in bold, as a nested
  // `Text` within the same paragraph.
  const { before, after } = certificateText(deed);
  return (
    <View style={styles.frame}>
      <CachedImage
        source={require('@assets/img/ownedRooms/ic_house_certificate_bg.png')}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <Text style={styles.title}>{tranlationText('Lunvale房产证')}</Text>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.holder}>
          <UserPicture uri={image} style={styles.avatar} />
          <View style={styles.facts}>
            <Text numberOfLines={1} style={styles.text}>{`${tranlationText('昵称')}: ${name}`}</Text>
            <Text style={styles.text}>{`${tranlationText('房间号:')} ${room_id}`}</Text>
            <Text style={styles.text}>{`ID: ${uid}`}</Text>
          </View>
        </View>
        <Text style={styles.text}>
          {before}
          <Text style={styles.name}>{name}</Text>
          {after}
        </Text>
        <View style={styles.closing}>
          <Text style={[styles.text, styles.name]}>{tranlationText('特此证明')}</Text>
          <View style={styles.sealPlace}>
            <CachedImage
              source={require('@assets/img/ownedRooms/ic_zuvovere_seal.png')}
              style={styles.seal}
            />
            <Text style={styles.sealText}>{room_id + tranlationText('房间所有者')}</Text>
            <Text style={styles.sealText}>{sealDate(deed)}</Text>
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The frame's height follows from its width, which keeps the paper's proportions on every screen:
 * a window 400 wide gives a frame of 308 by about 465.
 */
const FRAME_WIDTH = WINDOW_WIDTH * 0.77;
/**
 * Shared by the body text, the lines on the seal and the share button; the title has its own
 * colour.
 */
const ink = '#5A3414';

/**
 * The two lines on the seal are 12 high each and end 8 above the bottom, so they cover the lowest
 * 32 of the seal's 80. The seal is absolute and comes before them, which puts them on top of it.
 * In `content`, `flexGrow` with `space-between` spreads the parts over the whole paper when the
 * text is short, and a longer text scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { width: FRAME_WIDTH, height: FRAME_WIDTH * 1.51, padding: 25 },
  title: {
    marginVertical: setSpText(20),
    fontSize: setSpText(42),
    fontWeight: '800',
    textAlign: 'center',
    color: '#9A4A12',
  },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 6, paddingTop: 4, gap: 6 },
  holder: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  facts: { flex: 1 },
  text: { fontSize: setSpText(26), lineHeight: setSpText(44), color: ink },
  name: { fontWeight: 'bold' },
  closing: { height: 80, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  sealPlace: {
    minWidth: 100,
    height: 80,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 8,
  },
  seal: { position: 'absolute', top: 0, width: 80, height: 80 },
  sealText: { fontSize: 9, lineHeight: 12, fontWeight: 'bold', color: ink },
  share: {
    width: WINDOW_WIDTH / 2,
    height: 30,
    marginTop: 20,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shareText: { fontSize: 14, fontWeight: '600', color: ink },
});
