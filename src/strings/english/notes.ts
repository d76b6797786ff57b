export const notes = {
  privateArtworkNote: 'Privately share your artwork. Revoke at any time.',
  loanNoFeeArtworkNote:
    'Privately loan your artwork (No transaction fee for the recipient). You can also define loan time period and additional meta-data as appears on the Transfer Artwork form.',
  loanArtworkNote:
    'Privately loan your artwork. You can define a transaction fee that will be paid by the recipient in order to access the loan. You can also define loan time period and additional meta-data as appears on the Transfer Artwork form',
  ownershipArtworkNote: 'Transfer full ownership of a specific edition. Non-revocable.',
  purchaseArtworkNote: 'Allow a specific recipient to purchase an artwork edition.',
  consignArtworkNote:
    "Allow another entity to sell and loan this artwork's editions on your behalf (i.e. Gallery).",
  previewArtwokNote:
    'Privately share a link to your artwork preview. The recipient can only access a web page link with a watermarked version of the artwork.',
  privateChannelNote: 'Privately share your channel and allow subscription.',
  previewChannelNote: 'Privately share a link to your channel preview (without subscription option).',
};
