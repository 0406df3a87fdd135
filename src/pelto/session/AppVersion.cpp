/*
 * Checks and compares version numbers to decide whether the game may be played offline.
 */
#include "pelto/session/AppVersion.h"

#include "platform/data/Version.h"
#include "platform/text/Text.h"

namespace Pelto {

namespace {

Version Numbers(const std::string& text) {
  auto version = Version::Parse(text);
  return version ? *version : throw std::invalid_argument(fmt::format("\"{}\" is no version", text));
}

}

void AppVersion::SetCurrentApplicationVersion(const std::string& number) {
  if (IsBlank(number)) throw std::logic_error("versionNumber não pode ser vazio");
  CurrentApplicationVersion = number;
}

bool AppVersion::CanBePlayedOffline() const {
  if (IsBlank(CurrentApplicationVersion)) throw std::logic_error("CurrentApplicationVersion não foi setado");
  // Parsed versions are compared, not texts. With 1.2.0 now and 1.3.0 booted last the result is
  // true, with 1.4.0 now it is false.
  return Numbers(CurrentApplicationVersion) <= Numbers(LastBootedVersion);
}

}
