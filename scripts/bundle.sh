#!/bin/sh
# Bundles the script side for one platform, tries it out and compiles it to Hermes bytecode.
# usage: scripts/bundle.sh android|ios [more options of `react-native bundle`]
set -eu
cd "$(dirname "$0")/.."

platform=${1:?say which platform: android or ios}
shift
case $(uname) in
  Darwin) hermesc=node_modules/hermes-compiler/hermesc/osx-bin/hermesc ;;
  *) hermesc=node_modules/hermes-compiler/hermesc/linux64-bin/hermesc ;;
esac
out=dist/$platform
most_kilobytes=7168

rm -rf "$out"
mkdir -p "$out"
node_modules/.bin/react-native bundle --platform "$platform" --dev false --minify false \
  --entry-file index.js --bundle-output "$out/index.bundle" --sourcemap-output "$out/index.map" \
  --assets-dest "$out" "$@"
node scripts/tryBundle.mjs "$out/index.bundle" "$out/index.map" "$hermesc"
"$hermesc" -emit-binary -O -w -output-source-map -out "$out/index.hbc" "$out/index.bundle"

size=$(($(wc -c <"$out/index.hbc") / 1024))
echo "$out/index.hbc: $size kB of bytecode"
if [ "$size" -gt "$most_kilobytes" ]; then
  echo "That is more than $most_kilobytes kB: the app would start more slowly." >&2
  exit 1
fi
