/*
 * Holds the running version beside the last one that was booted, in a form that can be stored as
 * JSON.
 */
#pragma once
#include "pelto/Pelto.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Pelto {

struct AppVersion {
  static constexpr std::string_view StoreName = "Tav.Pelto.Dovra.Domain.Version";

  void SetCurrentApplicationVersion(const std::string& number);
  void UpdateLastBootedVersion() { LastBootedVersion = CurrentApplicationVersion; }

  // Stays true until UpdateLastBootedVersion replaces the initial value.
  bool FirstBoot() const { return LastBootedVersion == "0.0.0"; }
  bool CanBePlayedOffline() const;  // true if this version has started up completely before

  Guid Id;
  std::string CurrentApplicationVersion;
  std::string LastBootedVersion = "0.0.0";
};
// A member must be listed here to be described for reading and writing.
BOOST_DESCRIBE_STRUCT(AppVersion, (), (Id, CurrentApplicationVersion, LastBootedVersion))

}
