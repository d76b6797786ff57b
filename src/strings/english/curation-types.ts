/**
 * Credit phrases that lead up to a name, except `other`, which stands alone.
 */
export const curationTypes = {
  createdBy: 'Created by',
  curatedBy: 'Curated by',
  coCurateddBy: 'Co-curated by',
  selectedBy: 'Selected by',
  presentedBy: 'Presented by',
  courtesyOf: 'Courtesy of',
  other: 'Other',
};
