const { createHash } = require('node:crypto');
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { readBuildConfig } = require('./scripts/buildConfig');
const { installChunkSplitting } = require('./scripts/splitChunks');

/** The values become a file of their own: Metro's cache notices a changed file, never a changed environment. */
function writeBuildConfig() {
  const text = JSON.stringify(readBuildConfig(process.env));
  const file = path.join(__dirname, '.build', `config-${createHash('sha1').update(text).digest('hex')}.json`);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, text);
  return file;
}

/** `Animated` would bring both virtual lists into the browser's first load. The linter keeps us from using these two. */
const ANIMATED_LISTS = new Set(['./components/AnimatedFlatList', './components/AnimatedSectionList']);

installChunkSplitting();

const config = getDefaultConfig(__dirname);
const buildConfigFile = writeBuildConfig();

config.resolver.assetExts.push('woff2', 'wasm');
config.resolver.blockList = [config.resolver.blockList, /\/dist\/(web|local|test|gallery|empty|native)\//].flat();
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'build-config') {
    if (platform !== 'web') readBuildConfig(process.env, 'phone');
    return { type: 'sourceFile', filePath: buildConfigFile };
  }
  if (platform === 'web' && ANIMATED_LISTS.has(name)) return { type: 'empty' };
  // The same toolchain builds the design system's gallery, which the browser tests open.
  const entry = name === './src/app/entry' ? process.env.VELTORA_ENTRY : undefined;
  return context.resolveRequest(context, entry ?? name, platform);
};

module.exports = config;
