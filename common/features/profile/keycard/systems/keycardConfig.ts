/*
 * Describes each system of keycards as data: its texts, pictures, number rules and extra
 * requirements. The picker reads these descriptions instead of branching on the type, so a
 * difference between systems belongs here. Number checks and link parsers come from
 * keycardNumbers, drawings from keycardPictures. The descriptions are made by functions because
 * their texts are translated at the moment of the call.
 */
import { LanguageProvider } from 'common/backend/LanguageProvider'
import { settings } from 'common/base/settings/settings'
import { QrCodeScanOverlay, SwissPassScanOverlay } from 'common/components/scanner/scanOverlays'
import { t } from 'i18next'
import type { ComponentType } from 'react'
import type { KeycardSystem } from '../Keycard'
import {
  isSkidataNumber,
  isSwissPassNumber,
  isWtpNumber,
  normalizeSkidataNumber,
  normalizeWtpNumber,
  parseSwissPassLink,
  parseTicketShopLink,
} from './keycardNumbers'
import * as pictures from './keycardPictures'

export interface KeycardTerms {
  linkText: string
  url?: string
  /** Shown where there is no address. */
  markdown?: string
}

/** All in which one system of keycards differs from the others. */
export interface KeycardConfig {
  type: KeycardSystem
  text: string
  /** Where the number is found. */
  expandedText: string
  placeholderText?: string
  /**
   * Makes a postal code required and adds it to the saved keycard as zip.
   */
  collectZip?: boolean
  /**
   * When present, they must be accepted before the card can be confirmed.
   */
  terms?: KeycardTerms
  /**
   * Gets the text as typed, before normalizing, so it has to tolerate the same spellings that
   * normalizeKeycardNumber cleans up.
   */
  isValidKeycardNumber?: (text: string) => boolean
  /**
   * Applied on saving; without it the number is saved as typed.
   */
  normalizeKeycardNumber?: (text: string) => string
  /** Without it the card cannot be scanned. */
  parseQrCodeValue?: (scanned: string) => string | null | undefined
  /**
   * For the closed row and the summary of a saved card, while KeycardInputImage helps to find the
   * number in the open row.
   */
  KeycardImage: ComponentType
  KeycardInputImage: ComponentType
  scannerOverlayImage?: ComponentType
}

/**
 * A Record, so a system added to KeycardSystem does not compile until it has a configuration here.
 */
export type KeycardConfigs = Record<KeycardSystem, KeycardConfig>

export interface NoKeycardConfig {
  title: string
  description: string
  KeycardImage: ComponentType
}

/**
 * Check and normalizer travel as a pair, so that two systems with the same form of number cannot
 * drift apart.
 */
const wtpNumbers = { isValidKeycardNumber: isWtpNumber, normalizeKeycardNumber: normalizeWtpNumber }
const skidataNumbers = {
  isValidKeycardNumber: isSkidataNumber,
  normalizeKeycardNumber: normalizeSkidataNumber,
}

/**
 * Has no parseQrCodeValue, so the number can just be typed.
 */
const axessKeycardConfig = (): KeycardConfig => ({
  type: 'AXESS',
  text: t('Keycard definition - Axess keycard text', 'Axess keycard'),
  expandedText: t(
    'Keycard definition - Axess keycard expanded text',
    'Locate the WTP Number on the back of your card.',
  ),
  ...wtpNumbers,
  KeycardImage: pictures.AxessKeycardImage,
  KeycardInputImage: pictures.AxessKeycardInputImage,
})

/**
 * Takes the same numbers as AXESS but has its own type, and can also be scanned from the link to
 * the ticket shop.
 */
const ruvoKeycardConfig = (): KeycardConfig => ({
  type: 'AXESS_DESTINATION',
  text: t('Keycard definition - Ruvo keycard text', 'RUVO keycard'),
  expandedText: t(
    'Keycard definition - Ruvo keycard expanded text',
    'Locate the WTP Number on the back of your card, or tap the camera icon to scan the QR code.',
  ),
  ...wtpNumbers,
  parseQrCodeValue: parseTicketShopLink,
  KeycardImage: pictures.RuvoKeycardImage,
  KeycardInputImage: pictures.RuvoKeycardInputImage,
  scannerOverlayImage: QrCodeScanOverlay,
})

const skidataKeycardConfig = (): KeycardConfig => ({
  type: 'SKIDATA',
  text: t('Keycard definition - Skidata keycard text', 'Skidata keycard'),
  expandedText: t(
    'Keycard definition - Skidata keycard expanded text',
    'Locate the Skidata keycard number starting with “01-” and enter it below.',
  ),
  ...skidataNumbers,
  KeycardImage: pictures.SkidataKeycardImage,
  KeycardInputImage: pictures.SkidataKeycardInputImage,
})

/**
 * Shares its number rules with SKIDATA; the type, texts and pictures differ. The pictures carry
 * the name Kestrum.
 */
const havrinKeycardConfig = (): KeycardConfig => ({
  type: 'SKIDATA_DESTINATION',
  text: t('Keycard definition - Havrin keycard text', 'Havrin keycard'),
  expandedText: t(
    'Keycard definition - Havrin keycard expanded text',
    'Enter the Keycard Number starting with “01-” located on the back of your card.',
  ),
  ...skidataNumbers,
  KeycardImage: pictures.KestrumKeycardImage,
  KeycardInputImage: pictures.KestrumKeycardInputImage,
})

/**
 * The one system here that asks for a postal code and terms. It has no normalizer, so its check
 * accepts exactly 12 digits without blanks. The address of the terms is picked by the current
 * language and passed through t as an interpolated value, so a translation under that key can also
 * supply its own.
 */
const swissPassKeycardConfig = (): KeycardConfig => ({
  type: 'SWISS_PASS',
  text: t('Keycard definition - SwissPass keycard text', 'SwissPass'),
  expandedText: t(
    'Keycard definition - SwissPass keycard expanded text',
    'Enter the 12 digit code located on the back of your SwissPass and also your post code.',
  ),
  placeholderText: t('Keycard definition - SwissPass keycard placeholder text', 'SwissPass ID'),
  collectZip: true,
  terms: {
    linkText: t(
      'Keycard definition - SwissPass keycard terms link text',
      'I agree to the SwissPass terms and conditions.',
    ),
    url: t('Keycard definition - SwissPass terms url', '{{url}}', {
      url: settings.features.keycard?.swissPassTermsUrls[LanguageProvider.language] ?? '',
    }),
  },
  isValidKeycardNumber: isSwissPassNumber,
  parseQrCodeValue: parseSwissPassLink,
  KeycardImage: pictures.SwissPassKeycardImage,
  KeycardInputImage: pictures.SwissPassKeycardInputImage,
  scannerOverlayImage: SwissPassScanOverlay,
})

/** Built at every call, so that its texts follow the language. */
export const keycardConfig = (): KeycardConfigs => ({
  AXESS: axessKeycardConfig(),
  AXESS_DESTINATION: ruvoKeycardConfig(),
  SKIDATA: skidataKeycardConfig(),
  SKIDATA_DESTINATION: havrinKeycardConfig(),
  SWISS_PASS: swissPassKeycardConfig(),
})

/**
 * Has no type or number rules, since this choice is saved as null rather than as a keycard. A
 * function for the same reason as the others: its texts are translated when it is called.
 */
export const noKeycardConfig = (): NoKeycardConfig => ({
  title: t('Keycard definition - No keycard title', 'I don’t have a keycard'),
  description: t(
    'Keycard definition - No keycard description',
    'Not a problem! We’ll generate a QR code that you can use to pickup your keycard. A new keycard costs CHF 3, tap “Confirm” below.',
  ),
  KeycardImage: pictures.NoKeycardImage,
})
