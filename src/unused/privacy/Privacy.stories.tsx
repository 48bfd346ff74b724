/*
 * Shows the privacy prompts and the terms screens with sample texts. The props come from functions
 * that run while a story renders, so the texts are looked up then and not when the module loads.
 * Confirming or cancelling leaves the story.
 */
import { useState } from 'react';
import { inLanguage, leaveStory, type Story } from '@/design/story';
import { translator } from '@/localisation/translator';
import { PrivacyModal, PrivacyPage } from './prompts';
import { TermsAndConditionsModal, TermsAndConditionsV2 } from './terms';

const prompt = () => ({
  title: translator.t('privacy.privacyPolicy'),
  description: translator.t('privacy.privacyModalDesc'),
  confirmButtonTitle: translator.t('global.accept'),
  cancelButtonTitle: translator.t('privacy.warningPopupCancelTitle'),
  onConfirm: leaveStory,
  onCancel: leaveStory,
});

/**
 * Thirty copies of the paragraph make the text long enough to scroll.
 */
const terms = () => ({
  title: translator.t('privacy.termsAndConditions'),
  description: inLanguage(
    '<p>Prices include VAT and hold at the moment you place your order.</p>',
    '<p>ราคาสินค้ารวมภาษีมูลค่าเพิ่มแล้ว และเป็นราคา ณ เวลาที่สั่งซื้อ</p>',
  ).repeat(30),
  onConfirm: leaveStory,
});

/**
 * Plays the parent that owns the tick, since `TermsAndConditionsV2` keeps no consent state itself.
 */
function ChangedTerms() {
  const [isTicked, setTicked] = useState(false);
  return (
    <TermsAndConditionsV2
      {...terms()}
      termsConsent={isTicked}
      onTermsConsentPress={() => setTicked(!isTicked)}
    />
  );
}

/**
 * The last two stories render the same component. The tap on the scroll button and the wait let
 * the second one reach the end, which unlocks the checkbox.
 */
export const stories: Story[] = [
  { name: 'modal', fullScreen: true, render: () => <PrivacyModal {...prompt()} /> },
  { name: 'page', fullScreen: true, render: () => <PrivacyPage {...prompt()} /> },
  { name: 'terms sheet', fullScreen: true, render: () => <TermsAndConditionsModal {...terms()} /> },
  { name: 'terms unread', fullScreen: true, render: ChangedTerms },
  { name: 'terms read', fullScreen: true, tap: 'icon_button', waitMs: 1500, render: ChangedTerms },
];
