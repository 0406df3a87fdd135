#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Social {

// The invitation that brought the player here.
struct Conversion {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Social.Conversion";

  Guid Id = Guid::Random();
  bool Used = false;        // it was redeemed
  std::string WaitingCode;  // still to be redeemed, because the server was away
};
BOOST_DESCRIBE_STRUCT(Conversion, (), (Id, Used, WaitingCode))

}
