import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { EmptyFace } from '@/ui/list/faces';
import { PageHeader, type PageHeaderProps } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';

interface PetPageProps extends PageHeaderProps {
  /** Lies behind the top of the page and its header; the height is in design units, without the inset. */
  cover?: { picture: number; height: number };
  children?: ReactNode;
}

/** A page under its header. The title is translated here. */
export function PetPage({ title, cover, children, ...header }: PetPageProps) {
  return (
    <View style={styles.page}>
      {cover ? (
        <Image
          source={cover.picture}
          resizeMode="stretch"
          style={[styles.cover, { height: scaleSizeW(cover.height) + NAV_PADDING }]}
        />
      ) : null}
      <PageHeader {...header} title={tranlationText(title)} containerStyle={cover && styles.clear} />
      {children}
    </View>
  );
}

export const NoPetFace = ({ text = '您还未获得宠物' }: { text?: string }) => (
  <EmptyFace text={text} picture={require('@assets/img/pet/no_pet.png')} />
);

/** What a link gets that opens a pet's page without a pet. */
export const NoPetPage = ({ title }: { title: string }) => (
  <PetPage title={title}>
    <NoPetFace text="请先在我的宠物中选择一只宠物" />
  </PetPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  cover: { position: 'absolute', top: 0, left: 0, width: WINDOW_WIDTH },
  clear: { backgroundColor: 'transparent' },
});
