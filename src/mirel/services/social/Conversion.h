#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Social {

// Whether the invitation that brought the player here was redeemed.
struct Conversion {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Social.Conversion";

  Guid Id = Guid::Random();
  bool Used = false;
};
BOOST_DESCRIBE_STRUCT(Conversion, (), (Id, Used))

}
