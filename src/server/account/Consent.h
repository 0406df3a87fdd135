#pragma once
#include "server/api/Call.h"
#include "server/store/Player.h"
#include "wire/Account.h"

namespace Server {

class Consent : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  void Accept(std::string_view text);
  bool HasAccepted(std::string_view text) const;
};

// Everybody is asked who hasn't agreed to the present text, with or without an account.
Wire::ConsentModel GetConsent(const Call&, const std::optional<Player>&);
Wire::ConsentModel AcceptConsent(const Call&, const Player&);

}
