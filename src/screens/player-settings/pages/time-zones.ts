import type { Option } from '@/components/displays/setting-rows/label-value-drop-down';

/** The offsets that players support, with example cities. */
export const TIME_ZONES: Option<string>[] = [
  { key: '-10:00', label: '-10:00 Honolulu' },
  { key: '-09:00', label: '-09:00 Anchorage, Juneau' },
  {
    key: '-08:00',
    label:
      '-08:00 Ensenada, Las Vegas, Los Angeles, Portland OR, Seattle, San Diego, San Francisco, Vancouver BC',
  },
  { key: '-07:00', label: '-07:00 Boise, Denver, Edmonton' },
  {
    key: '-06:00',
    label:
      '-06:00 Belize, Chicago, Costa Rica, Dallas, Drury, Houston, Lawrence, Kansas City, Memphis, Madison WI, Mexico City, San Jose, St. Louis',
  },
  {
    key: '-05:00',
    label:
      '-05:00 Atlanta, Bahamas, Bogota, Boston, Cayman, Detroit, Greensboro, Havana, Indianapolis, Montreal, New York, Panama, Peru, Philadelphia, Raleigh',
  },
  { key: '-04:00', label: '-04:00 Antigua' },
  { key: '-03:00', label: '-03:00 Buenos Aires, *Chillan, *Santiago' },
  { key: '-02:00', label: '-02:00 *Sao Paulo' },
  { key: '-01:00', label: '-01:00 Azores, Cape Verde Is.' },
  { key: '+00:00', label: '+00:00 Dublin, Lisbon, London, Reykjavik-Iceland' },
  {
    key: '+01:00',
    label:
      '+01:00 Algiers, Amsterdam, Belgrade, Berlin, Brussels, Budapest, Copenhagen, Johannesburg, Madrid, Oslo, Prague, Rome, Sarajevo, Stockholm, Vienna, Warsaw, Zurich',
  },
  { key: '+02:00', label: '+02:00 Athens, Bucharest, Cairo, Helsinki, Istanbul, Jerusalem, Vinnytsia' },
  { key: '+03:00', label: '+03:00 Bahrain, Dar es Salaam, Moscow, Nairobi' },
  { key: '+04:00', label: '+04:00 Dubai, Muscat' },
  { key: '+05:00', label: '+05:00 Islamabad, Karachi' },
  { key: '+05:30', label: '+05:30 Bombay, Calcutta, New Delhi' },
  { key: '+05:45', label: '+05:45 Katmandu' },
  { key: '+06:00', label: '+06:00 Dhaka, Thimbu' },
  { key: '+07:00', label: '+07:00 Bangkok, Hanoi, Jakarta, Phnom Penh' },
  {
    key: '+08:00',
    label: '+08:00 Beijing, Hong Kong, Kuala Lumpur, Manila, Perth, Shanghai, Singapore, Taipei',
  },
  { key: '+09:00', label: '+09:00 Kawasaki, Melbourne, Sydney, Tokyo' },
  { key: '+09:30', label: '+09:30 Darwin' },
  { key: '+10:00', label: '+10:00 Vladivostok' },
  { key: '+10:30', label: '+10:30 *Adelaide' },
  { key: '+11:00', label: '+11:00' },
  { key: '+12:00', label: '+12:00' },
  { key: '+13:00', label: '+13:00 *Auckland, *Rotorua' },
];
