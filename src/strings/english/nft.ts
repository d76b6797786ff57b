export const nft = {
  viewOnEtherscan: 'View on Etherscan',
  viewOnOpenSea: 'View on OpenSea',
  viewMetadata: 'View Metadata',
  details: 'Details',
  unknownArtist: 'Unknown Artist',
  unknownWalletAdress: 'Unknown wallet address',
};
