import type { ReactNode } from 'react';

export enum ErrorType {
  updateRequired = 'updateRequired',
  serverError = 'serverError',
  maintenance = 'maintenance',
  phoneOTPError = 'phoneOTPError',
  verifyOTPLoginWithPhoneError = 'verifyOTPLoginWithPhoneError',
}

export enum ScreenshotPreventType {
  enabled = 'enabled',
  disabled = 'disabled',
  backgroundOnly = 'backgroundOnly',
}

export enum PopupOrScreen {
  ZIPCODE = 'zipcode',
  GENERATE_MEMBERSHIP = 'generateMembership',
  TERMS_CONDITIONS = 'termsAndConditions',
  PRIVACY_POLICY = 'privacyPolicy',
  TC_PRIVACY_POLICY = 'tcPrivacyPolicy',
  WELCOME_REWARD_TOVAK_QOR = 'welcomeRewardTovakQor',
  NONE = 'none',
}

export enum AppMode {
  regular = 'regular',
  express = 'express',
}

/** An error that covers the whole app. Its texts are already translated. */
export type AppError = {
  title?: string;
  message: string;
  errorType?: ErrorType;
  buttonTitle?: string;
  additionalBlock?: ReactNode;
};

export type MessageDetails = { messageType?: string; code?: string; description?: string };

export type InfoNotifications = { basketDeliveryFee: boolean };

/** Settings that depend on how much memory the device has. */
export type RamSpecificConfig = {
  ram_range: { min_ram: number; max_ram: number };
  shopping?: {
    carousel_product_count?: number;
    banner_slide_duration?: number;
    plp_draw_distance_screen_multiple?: number;
  };
};
