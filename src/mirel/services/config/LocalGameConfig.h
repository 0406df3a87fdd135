/*
 * Stores the player's choice of puzzle aids on the device; a new record has both switched on.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Config {

struct LocalGameConfig {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Config.LocalGameConfig";

  Guid Id;
  bool CrosswordsAutoCheckOn = true;
  bool CryptogramAutoFillOn = true;
};
BOOST_DESCRIBE_STRUCT(LocalGameConfig, (), (Id, CrosswordsAutoCheckOn, CryptogramAutoFillOn))

}
