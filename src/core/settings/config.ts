import { sandboxAddress as sandbox } from '@/platform/sandboxAddress';

/**
 * The addresses, keys and accounts of this build. Without any setting everything points to the local back end.
 * The bundler replaces `process.env.EXPO_PUBLIC_…` by its text, so each one is written out in full.
 */
export const config = {
  supabase: {
    url: process.env.EXPO_PUBLIC_SUPABASE_URL ?? `${sandbox}/supabase`,
    anonymousKey: process.env.EXPO_PUBLIC_SUPABASE_ANONYMOUS_KEY ?? 'sandbox-anonymous',
  },
  powersync: { url: process.env.EXPO_PUBLIC_POWERSYNC_URL ?? `${sandbox}/powersync` },
  baseUrl: process.env.EXPO_PUBLIC_BASE_URL ?? `${sandbox}/api`,
  webappUrl: process.env.EXPO_PUBLIC_WEBAPP_URL ?? `${sandbox}/webapp`,
  /** "production", "staging" or "develop" */
  channel: process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? 'develop',
  strapi: {
    graphql_url: process.env.EXPO_PUBLIC_STRAPI_GRAPHQL_URL ?? `${sandbox}/cms/graphql`,
    url: process.env.EXPO_PUBLIC_STRAPI_URL ?? `${sandbox}/cms/api`,
    token: process.env.EXPO_PUBLIC_STRAPI_TOKEN ?? 'sandbox-cms',
  },
  openWeatherImageUrl: process.env.EXPO_PUBLIC_OPEN_WEATHER_IMAGE_URL ?? `${sandbox}/weather/icons/`,
  openWeatherUrl: process.env.EXPO_PUBLIC_OPEN_WEATHER_URL ?? `${sandbox}/weather/current`,
  openWeatherKey: process.env.EXPO_PUBLIC_OPEN_WEATHER_KEY ?? 'sandbox',
  /** A host name without scheme; the image routing leads its pictures through `imageHandlerUrl`. */
  cloudFront: { url: process.env.EXPO_PUBLIC_CLOUD_FRONT_URL ?? 'schoolphotos.novari.test' },
  cloudinaryKey: process.env.EXPO_PUBLIC_CLOUDINARY_KEY ?? 'sandbox',
  googlePlaces: {
    key: process.env.EXPO_PUBLIC_GOOGLE_PLACES_KEY ?? 'sandbox',
    url: process.env.EXPO_PUBLIC_GOOGLE_PLACES_URL ?? `${sandbox}/places`,
  },
  webGames: { baseUrl: process.env.EXPO_PUBLIC_WEB_GAMES_URL ?? `${sandbox}/games` },
  terms: process.env.EXPO_PUBLIC_TERMS_URL ?? `${sandbox}/legal/terms`,
  privacyPolicy: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? `${sandbox}/legal/privacy`,
} as const;

/** One of the app's picture stores: an address that holds `marker` is a picture in `bucket`. */
type ImageBucket = { marker: string; bucket: string };

export const imageServiceUrl = process.env.EXPO_PUBLIC_IMAGE_SERVICE_URL ?? `${sandbox}/image-service`;
export const stockPhotoUrl = process.env.EXPO_PUBLIC_STOCK_PHOTO_URL ?? `${sandbox}/stock-photos`;
/** A campus for practice matches, and for schools without a picture of their own. */
export const campusPhotoUrl = process.env.EXPO_PUBLIC_CAMPUS_PHOTO_URL ?? `${stockPhotoUrl}/6573_2.jpeg`;
/** Friends, for the picture with which new students practice. */
export const tutorialPhotoUrl =
  process.env.EXPO_PUBLIC_TUTORIAL_PHOTO_URL ?? `${stockPhotoUrl}/1f9d1-200d-1f91d-200d-1f9d1_7A5AF8_F79009.jpeg`;
export const imageHandlerUrl = process.env.EXPO_PUBLIC_IMAGE_HANDLER_URL ?? `${sandbox}/image-handler`;
export const imageBuckets: ImageBucket[] = JSON.parse(
  process.env.EXPO_PUBLIC_IMAGE_BUCKETS ??
    '[{"marker":"schoolphotos","bucket":"school-photos"},{"marker":"cmsmedia","bucket":"cms-media"},{"marker":"appmedia","bucket":"app-media"}]',
);

/** Essay requests that name no school ask for this one. */
export const DEFAULT_ESSAY_SCHOOL_INUN_ID = Number(process.env.EXPO_PUBLIC_DEFAULT_ESSAY_SCHOOL_INUN_ID ?? 6573);

/** The account with which a store's reviewers sign in; without both values there is no such way in. */
export const storeReviewAccount = {
  email: process.env.EXPO_PUBLIC_STORE_REVIEW_EMAIL ?? '',
  code: process.env.EXPO_PUBLIC_STORE_REVIEW_CODE ?? '',
};

export const storeListingUrl =
  process.env.EXPO_PUBLIC_STORE_LISTING_URL ?? 'https://play.google.com/store/apps/details?id=app.novari';
export const supportEmail = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@novari.test';
/** The partner school whose fast-track form follows rules of its own. */
export const PARTNER_SCHOOL_EXCEPTION_INUN_ID = Number(
  process.env.EXPO_PUBLIC_PARTNER_SCHOOL_EXCEPTION_INUN_ID ?? 9506,
);
/** Where students apply to many schools with one form. */
export const COMMON_APP_URL = process.env.EXPO_PUBLIC_COMMON_APP_URL ?? 'https://www.commonapp.org';

export const attribution = {
  accountKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? 'sandbox',
  storeId: process.env.EXPO_PUBLIC_ATTRIBUTION_STORE_ID ?? 'app.novari',
  /** Template of the links with which a student invites a friend. */
  inviteLinkId: process.env.EXPO_PUBLIC_ATTRIBUTION_INVITE_LINK_ID ?? 'invite',
  /** Template of the links that lead into the app from a campaign. */
  campaignLinkId: process.env.EXPO_PUBLIC_ATTRIBUTION_CAMPAIGN_LINK_ID ?? 'campaign',
};

export const marketing = {
  apiKey: process.env.EXPO_PUBLIC_MARKETING_KEY ?? 'sandbox',
  endpoint: process.env.EXPO_PUBLIC_MARKETING_ENDPOINT ?? 'marketing.novari.test',
  smsSubscriptionGroupId: process.env.EXPO_PUBLIC_SMS_SUBSCRIPTION_GROUP_ID ?? 'sandbox-sms',
};

/** Where crashes are reported; empty: nowhere. */
export const crashReportingUrl = process.env.EXPO_PUBLIC_CRASH_REPORTING_URL ?? '';

const schemes: Record<string, string> = { staging: 'novari-staging', develop: 'novari-develop' };
/** The app's own address scheme: one for each release channel, as in app.config.ts. */
export const appScheme = schemes[config.channel] ?? 'novari';

/** In a browser: whether a school shows as cards, which an Android phone never does. */
export const showsSchoolCards = process.env.EXPO_PUBLIC_SCHOOL_CARDS === 'true';
