// The project's own bundling, with the phone's native side (./native) in it.
const { join } = require('node:path');
const config = require('../../metro.config.cjs');

const install = join(__dirname, 'native/install.ts');
const { getModulesRunBeforeMainModule } = config.serializer;
config.serializer.getModulesRunBeforeMainModule = (entry) => [install, ...getModulesRunBeforeMainModule(entry)];

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  // its second thread runs native code; the stand-in does the work in the one that there is
  if (name === 'react-native-worklets' && !context.originModulePath.startsWith(__dirname)) {
    return { type: 'sourceFile', filePath: join(__dirname, 'native/worklets.ts') };
  }
  // Skia is played by its browser build, which takes whole pictures
  if (name === './Container' && context.originModulePath.includes(join('react-native-skia', 'src', 'sksg'))) {
    return { type: 'sourceFile', filePath: join(context.originModulePath, '../Container.web.ts') };
  }
  return (resolveRequest ?? context.resolveRequest)(context, name, platform);
};

module.exports = config;
