/*
 * Puts a back and a share button into the title band of an app's page.
 */
import { ChevronLeft, Share2 } from 'lucide-react';
import { UIStrings, useLanguage } from '@/core';
import { Button, TitleBand } from '@/widgets';
import { words } from './words';

interface Props {
  title: string;
  color: string;
  height: number;
  /** Space for the device's own bar above the header. */
  inset: number;
  onBack(): void;
  onShare(): void;
}

/**
 * Title, colour, height and inset go on to the band untouched; the colour is also read here, so
 * that both buttons match it.
 */
export function Header({ onBack, onShare, ...band }: Props) {
  const language = useLanguage();
  const { color } = band;
  return (
    <TitleBand
      {...band}
      left={<Button color={color} icon={<ChevronLeft />} label={UIStrings.Back[language]} onPress={onBack} />}
      right={<Button color={color} icon={<Share2 />} label={words.share[language]} onPress={onShare} />}
    />
  );
}
