#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTimeOffset.h"

namespace Mirel::Account {

struct AccountInfo {
  Guid Id;
  Guid Token;  // gives access to the account, so it must never be logged
};
BOOST_DESCRIBE_STRUCT(AccountInfo, (), (Id, Token))

struct Player {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Player";

  Guid Id;
  Account::AccountInfo AccountInfo;
  DateTimeOffset LastAction, DateCreated;
};
BOOST_DESCRIBE_STRUCT(Player, (), (Id, AccountInfo, LastAction, DateCreated))

}
