/*
 * Finds out from a request's fields who is calling and whether the call is a repetition. Failures
 * aren't thrown but stored in Problem, which the endpoint checks before it runs the handler. So
 * the methods here may return placeholder values after a failure.
 */
#include "server/api/Exchange.h"

#include "platform/log/Log.h"
#include "server/account/Players.h"
#include "server/api/Requests.h"
#include "server/store/Database.h"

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
  Players players(call_.Database);
  auto player = players.WithToken(*token);
  if (player) return player;

  // This answer makes the game delete all its data of the player.
  if (players.HasClosed(*token)) {
    Fail({"This player has no account here any more", ApiResponseStatus::AuthenticationError});
    return {};
  }
  // SQLite lists the main database first, so this is the path of the open file.
  std::filesystem::path file = call_.Database.Value<std::string>("SELECT file FROM pragma_database_list").value();
  Log::Error("{} isn't the file that this player has played with.", file.string());
  // Goes up two levels, from "a/b/c.db" to "a". The folder is sent as the reason of the refusal.
  auto gameFolder = file.parent_path().parent_path();
  Fail({gameFolder.string(), ApiResponseStatus::WrongFolder});
  return {};
}

Player Exchange::RequiredPlayer() {
  if (auto player = OptionalPlayer()) return *player;
  // Takes effect only if the request had no token, because a failure from OptionalPlayer was
  // stored earlier and stays.
  Fail({"token is missing", ApiResponseStatus::InputError});
  return {call_.Database, Guid::Empty};
}

// If the call is refused, the transaction is undone, and so is the record of this attempt.
Attempt Exchange::RecordAttempt() {
  auto id = Fields<Identity>().RequestId;
  auto player = RequiredPlayer();
  // Without an id a call can't be recognised again, so it counts as a first attempt. With a
  // problem the player is a placeholder and must not be recorded.
  if (!id || Problem) return {};
  return {.IsRepetition = !Requests(player).Add(*id)};
}

void Exchange::Fail(Refusal refusal) {
  // The first failure wins, as later ones are often just its consequences.
  if (!Problem) Problem = std::move(refusal);
}

}
