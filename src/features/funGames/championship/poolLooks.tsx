/*
 * Holds what the pool screens share in looks: colours, the page with its backdrop, and the ticket
 * and currency icons.
 */
import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { sized } from '@/core/utils/screen';
import { PageHeader } from '@/ui/page/PageHeader';
import { Backdrop } from '../parts/pictures';

export const poolColors = { night: '#171457', gold: '#FFD65A', onGold: '#7A3C00', pale: '#C9C6FF' };

export const yellowFace = ['#FFE878', '#FFBE2E'];

const clear = { backgroundColor: 'transparent' };

/** A screen in the pool hall; with a title it has a page header. */
export function PoolPage({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <Backdrop picture={require('@assets/img/fun_games/pool/background.jpg')} color={poolColors.night}>
      {title ? <PageHeader title={tranlationText(title)} containerStyle={clear} /> : null}
      {children}
    </Backdrop>
  );
}

/**
 * The height follows from the width at three quarters, so a width of 48 gives 36 and the default
 * 40 gives 30.
 */
export function TicketIcon({ width = 40 }: { width?: number }) {
  return (
    <Image source={require('@assets/img/fun_games/pool/ticket.png')} style={sized(width, width * 0.75)} />
  );
}

export function CurrencyIcon({ type }: { type: string }) {
  // An empty type draws nothing. 'dim' has its own picture, and any other type falls back to the
  // second one.
  if (!type) return null;
  const source = type === 'dim' ? require('@assets/img/zuanshi.png') : require('@assets/img/jinbi.png');
  return <Image testID={`currency-${type}`} source={source} style={sized(28)} />;
}
