#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Social {

// The invitation that brought the player here.
struct Conversion {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Social.Conversion";

  Guid Id = Guid::Random();
  bool Used = false;        // the player has redeemed the invitation
  std::string WaitingCode;  // the invitation's code, while the server couldn't be reached to redeem it
};
BOOST_DESCRIBE_STRUCT(Conversion, (), (Id, Used, WaitingCode))

}
