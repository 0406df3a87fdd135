/*
 * Holds the sign-in choices that outlast a session. The fixed `Id` gives each new instance the
 * same key.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Account {

struct SocialPrefs {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Login.SocialPrefs";

  Guid Id = Guid::One;
  std::string AppleId;
  bool AllowGpgSilentLogin = true;
};
BOOST_DESCRIBE_STRUCT(SocialPrefs, (), (Id, AppleId, AllowGpgSilentLogin))

}
