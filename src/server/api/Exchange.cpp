#include "server/api/Exchange.h"

#include "server/account/Players.h"
#include "server/api/Requests.h"

namespace Server {

namespace {

struct Credential {
  std::optional<Guid> Token;
};
BOOST_DESCRIBE_STRUCT(Credential, (), (Token))

struct Identity {
  std::optional<Guid> RequestId;
};
BOOST_DESCRIBE_STRUCT(Identity, (), (RequestId))

}

std::optional<Player> Exchange::OptionalPlayer() {
  auto token = Fields<Credential>().Token;
  if (!token) return {};
  auto player = Players(call_.Database).WithToken(*token);
  if (!player) Fail({"This player has no account here", ApiResponseStatus::AuthenticationError});
  return player;
}

Player Exchange::RequiredPlayer() {
  if (auto player = OptionalPlayer()) return *player;
  Fail({"token is missing", ApiResponseStatus::InputError});
  return {call_.Database, Guid::Empty};
}

// A refusal undoes the transaction, and with it the record of this attempt.
Attempt Exchange::RecordAttempt() {
  auto id = Fields<Identity>().RequestId;
  auto player = RequiredPlayer();
  if (!id || Problem) return {};
  return {.IsRepetition = !Requests(player).Add(*id)};
}

void Exchange::Fail(Refusal refusal) {
  if (!Problem) Problem = std::move(refusal);
}

}
