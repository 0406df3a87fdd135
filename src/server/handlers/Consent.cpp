/*
 * Tells whether a player must still be asked for consent. `AcceptConsent` keeps a hash of the
 * present text with the player, and `GetConsent` compares it with the hash of the text at that
 * time, so a changed text makes the question return.
 */
#include "server/handlers/Consent.h"

#include "platform/data/Digest.h"
#include "server/http/Pages.h"

namespace Server {

namespace {

// Translations say the same, so the English text tells whether anything has changed.
std::string PresentText(const Call& call) { return Sha1(call.Pages.Text("en", "consent.txt").value_or("")); }

}

Wire::ConsentModel GetConsent(const Call& call, const Player* player) {
  auto page = [&](std::string_view name) { return call.Pages.Address(call.Language, name); };
  Wire::ConsentModel consent;
  // Without a player the answer is yes, and the pointer isn't followed.
  consent.Show = !player || player->AcceptedConsent != PresentText(call);
  consent.ConsentUrl = page("consent.txt");
  consent.ConsentUrlUpdate = page("consent-update.txt");
  consent.PrivacyPolicyUrl = page("privacy.html");
  consent.TermsOfServiceUrl = page("terms.html");
  return consent;
}

Wire::ConsentModel AcceptConsent(const Call& call, Player& player) {
  player.AcceptedConsent = PresentText(call);
  return GetConsent(call, &player);
}

}
