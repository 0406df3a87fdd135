#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Consent {

// The player's answers in the advertisers' consent form.
struct CmpInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CmpInfo";

  Guid Id;
  int ConsentStatus = 0;
};
BOOST_DESCRIBE_STRUCT(CmpInfo, (), (Id, ConsentStatus))

}
