/*
 * Asks the server for the gifts of an account and shows them on a card with a button to receive
 * them. The request goes out through `dispatch`, its reply replaces the blank tiles in the state,
 * and `GuestGifts` draws whatever the state holds. Both buttons only call `onClick`; hiding the
 * dialog and leading to a login are up to the owner.
 */
import { useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { settings } from '@/constants/settings';
import { callApi } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { useMount } from '@/ui/hooks/useMount';
import { TcImage } from '@/ui/pictures/TcImage';
import { GradientText } from '@/ui/text/GradientText';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { type GuestGift, GuestGifts } from './GuestGifts';

/**
 * Merges the endpoint into the global `Endpoints` interface. `data` may be null and `list` may be
 * absent, so code that reads the reply has to allow for both.
 */
declare global {
  interface Endpoints {
    '/guestGiftView': { data: { list?: GuestGift[] } | null };
  }
}

interface LoginGiftModalProps {
  visible?: boolean;
  /** True to receive the gifts, which needs an account; false to close. */
  onClick?: (received: boolean) => void;
  /**
   * Without it no request is made, and the blank tiles stay.
   */
  dispatch?: AppDispatch;
}

/** Empty tiles until the gifts are known. */
const unknown: readonly GuestGift[] = [{}, {}, {}];

/** Shows a tourist what comes with an account. */
export function LoginGiftModal({ visible = false, onClick, dispatch }: LoginGiftModalProps) {
  const [gifts, setGifts] = useState(unknown);
  // Does not look at `visible`: a dialog that is mounted hidden asks at once, so the gifts may be
  // there before it is shown.
  useMount(() => {
    dispatch?.(
      callApi({
        api: '/guestGiftView',
        method: 'GET',
        body: {},
        // When `readRows` finds no list, the row becomes empty, unlike the three blank tiles of
        // the waiting time. Only a success gets here, so after a failure those blanks remain.
        success: ({ data }) => setGifts(readRows(data?.list) ?? []),
      }),
    );
  });

  // `TcModal` gets no `onClose`, so the owner hears from two places only: the receive picture
  // answers true, the round button answers false.
  return (
    <TcModal visible={visible} wrapStyle={styles.wrap}>
      <View style={styles.box}>
        <TcImage
          source={{ uri: `${settings.imageHost}/webp/apertures.webp` }}
          defaultSource={require('@assets/img/aperture0.png')}
          displayError={false}
          style={styles.halo}
        />
        <ImageBackground source={require('@assets/img/gift_background.png')} style={styles.card}>
          <Image source={require('@assets/img/gift_title_text.png')} style={styles.ornament} />
          <View style={styles.title}>
            <GradientText
              text="還有更多好禮等你來拿"
              colorsArray={['#FFFFFF', '#FFE3A8']}
              gradientDirection="column"
              style={styles.titleText}
            />
          </View>
          <GuestGifts gifts={gifts} />
          <TcImage
            source={{ uri: `${settings.imageHost}/webp/receive_button.webp` }}
            defaultSource={require('@assets/img/receive_button0.png')}
            displayError={false}
            disabled={false}
            accessibilityLabel={tranlationText('领取')}
            clickFunc={() => onClick?.(true)}
            containerStyle={styles.receive}
            style={styles.receivePicture}
          />
        </ImageBackground>
        <GlyphButton
          glyph={iconGlyphs.close}
          label="关闭"
          size={28}
          color="#fff"
          hitSlop={12}
          onPress={() => onClick?.(false)}
          style={styles.close}
        />
      </View>
    </TcModal>
  );
}

/**
 * The numbers depend on each other. The halo's top of 75 centres it in the box: (900 − 750) / 2.
 * The round button's right of 65 is (750 − 620) / 2, the card's right edge, and its top of 10 with
 * a height of 56 ends at 66, about where the centred card begins. Change the box or the card, and
 * these have to follow.
 */
const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  box: { width: scaleSizeW(750), height: scaleSizeW(900), alignItems: 'center', justifyContent: 'center' },
  halo: {
    position: 'absolute',
    top: scaleSizeW(75),
    left: 0,
    width: scaleSizeW(750),
    height: scaleSizeW(750),
  },
  card: { width: scaleSizeW(620), height: scaleSizeW(770), alignItems: 'center' },
  ornament: { position: 'absolute', top: scaleSizeW(20), width: scaleSizeW(520), height: scaleSizeW(200) },
  title: { marginTop: scaleSizeW(225) },
  titleText: { width: scaleSizeW(380), fontSize: setSpText(38), fontWeight: '700' },
  receive: { position: 'absolute', bottom: scaleSizeW(40) },
  receivePicture: { width: scaleSizeW(380), height: scaleSizeW(116) },
  close: {
    position: 'absolute',
    top: scaleSizeW(10),
    right: scaleSizeW(65),
    width: scaleSizeW(56),
    height: scaleSizeW(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(28),
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
});
