#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/Account.h"

namespace Server {

// The text to which a player agreed last.
class Consent : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  void Accept(std::string_view text);
  bool HasAccepted(std::string_view text) const;
};

// Whoever hasn't agreed to the present text is to be asked, with an account or before having one.
Wire::ConsentModel GetConsent(const Call&, const std::optional<Player>&);
Wire::ConsentModel AcceptConsent(const Call&, const Player&);

}
