// Pictures and fonts become sources with the addresses of their files, as others have them in the network.
const { readFileSync } = require('node:fs');
const { pathToFileURL } = require('node:url');

const isPng = (data) => data.readUInt32BE(0) === 0x89504e47;
const sizeOf = (data) => (isPng(data) ? { width: data.readUInt32BE(16), height: data.readUInt32BE(20) } : {});

module.exports = {
  process: (_, file) => {
    const source = { uri: pathToFileURL(file).href, ...sizeOf(readFileSync(file)) };
    return { code: `module.exports = ${JSON.stringify(source)};` };
  },
  getCacheKey: (_, file) => `${file} ${readFileSync(file).length}`,
};
