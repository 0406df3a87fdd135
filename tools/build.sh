# Shared by ./play and ./test: installs what is missing, then builds.
set -euo pipefail

missing_packages() {
  local name
  for name in $(grep -v '^#' tools/packages.txt) "$@"; do
    [ "$(dpkg-query -W -f='${db:Status-Status}' "$name" 2>/dev/null)" = installed ] || echo "$name"
  done
}

install_missing() {
  local missing as_root=()
  mapfile -t missing < <(missing_packages "$@")
  [ ${#missing[@]} -gt 0 ] || return 0

  [ "$(id -u)" = 0 ] || as_root=(sudo)
  echo "Installing: ${missing[*]}"
  "${as_root[@]}" apt-get update -q
  "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends "${missing[@]}"
}

# build PRESET [TARGET ...]
build() (
  preset=$1 home=CMAKE_HOME_DIRECTORY:INTERNAL
  shift
  folder=$([ "$preset" = release ] && echo build || echo "build-$preset")
  mkdir -p "$folder"
  exec {lock}<"$folder"
  flock -n "$lock" || { echo "Waiting for another build to end"; flock "$lock"; }
  # What was built in another place doesn't fit here.
  [ -f "$folder/build.ninja" ] && grep -qxF -e "$home=$PWD" -e "$home=$(pwd -P)" "$folder/CMakeCache.txt" ||
    cmake --fresh --preset "$preset" >/dev/null
  cmake --build --preset "$preset" ${1:+--target "$@"}
)
