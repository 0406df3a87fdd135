#include "server/api/Exchange.h"

#include "server/store/Players.h"

namespace Server {

namespace {

struct Credential {
  std::optional<Guid> Token;
};
BOOST_DESCRIBE_STRUCT(Credential, (), (Token))

}

const Player* Exchange::Known() {
  auto token = Fields<Credential>().Token;
  if (!token) return nullptr;
  const auto* player = TheCall.Everyone.WithToken(*token);
  if (player) return player;
  // A game that hears that it has no account forgets everything and begins anew.
  bool sure = !TheCall.Everyone.SomeAreMissing();
  Problem = Refuse("This player has no account here",
                   sure ? ApiResponseStatus::AuthenticationError : ApiResponseStatus::Error);
  return player;
}

Player& Exchange::Asking(bool toChange) {
  const auto* player = Known();
  if (player) Copy = *player;
  if (!player && Problem) Problem = Refuse("token is missing", ApiResponseStatus::InputError);
  ToKeep = toChange;
  return Copy;
}

void Exchange::Keep() {
  if (!ToKeep) return;
  Copy.LastAction = TheCall.Now;
  if (!TheCall.Everyone.Save(std::move(Copy))) Problem = Refuse("The change could not be stored");
}

}
