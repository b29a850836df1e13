import { hash } from '../records/hash'
import type { Village } from './villages'

/** A name as it stands in web addresses: "Plan Sulèr" becomes "plan-suler". */
export function slug(name: string) {
  return name
    .toLowerCase()
    .replaceAll('ä', 'ae')
    .replaceAll('ö', 'oe')
    .replaceAll('ü', 'ue')
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
}

export function municipalContacts({ name, phone }: Village) {
  return {
    phone1: phone,
    email: `gemeinde@${slug(name)}.example`,
    website: `https://www.${slug(name)}.example`,
  }
}

/** Contacts of a business, under its own name. No such number or host exists. */
export function businessContacts(name: string) {
  return {
    phone1: phoneNumber(name),
    email: `info@${slug(name)}.example`,
    website: `https://www.${slug(name)}.example`,
  }
}

export function phoneNumber(key: string) {
  const digits = String(hash(key)).padStart(10, '0')
  return `+41 00 ${digits.slice(-7, -4)} ${digits.slice(-4, -2)} ${digits.slice(-2)}`
}
