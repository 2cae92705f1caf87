import { fixedId } from './frame/ids';

/** Where the seeded organisations run, and what differs between them. */
export type City = {
  organizationId: string;
  name: string;
  place: string;
  currency: 'cad' | 'nok' | 'jpy';
  timezone: string;
  language: 'en' | 'nb' | 'ja';
  additionalLanguages: ('en' | 'nn' | 'fr' | 'es')[];
  /** Longitude and latitude, as in GeoJSON. */
  centre: [number, number];
  /** On which side the made-up city ends at the water. */
  sea: 'north' | 'south';
  /** Organisations may have hosts of their own: one is reached by the loopback's number. */
  hostName: 'localhost' | '127.0.0.1';
};

export const vancouver: City = {
  organizationId: fixedId('organization Vancouver'),
  name: 'Harbour Transit',
  place: 'Vancouver',
  currency: 'cad',
  timezone: 'America/Vancouver',
  language: 'en',
  additionalLanguages: ['fr', 'es'],
  centre: [-123.102891, 49.273363],
  sea: 'north',
  hostName: 'localhost',
};

export const oslo: City = {
  organizationId: fixedId('organization Oslo'),
  name: 'Fjordbuss',
  place: 'Oslo',
  currency: 'nok',
  timezone: 'Europe/Oslo',
  language: 'nb',
  additionalLanguages: ['nn', 'en'],
  centre: [10.7522, 59.9139],
  sea: 'south',
  hostName: 'localhost',
};

export const fukuoka: City = {
  organizationId: fixedId('organization Fukuoka'),
  name: 'Hakata Ride',
  place: '福岡市',
  currency: 'jpy',
  timezone: 'Asia/Tokyo',
  language: 'ja',
  additionalLanguages: ['en'],
  centre: [130.4017, 33.5902],
  sea: 'north',
  hostName: '127.0.0.1',
};

export const cities = [vancouver, oslo, fukuoka];
