/*
 * Keeps for each player the digest of the consent text accepted last and compares it with the
 * digest of the present English text. A changed text gives another digest, so the player is asked
 * again without any flag being reset.
 */
#include "server/account/Consent.h"

#include "platform/data/Digest.h"
#include "server/content/Pages.h"
#include "server/store/Database.h"

namespace Server {

namespace {

// Translations have the same meaning, so only a change of the English text counts as a new text.
std::string PresentText(const Call& call) { return call.Pages.Text("en", "consent.txt").value_or(""); }

}

const char* const Consent::Tables = R"(
  CREATE TABLE IF NOT EXISTS consents (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, digest TEXT);)";

void Consent::Accept(std::string_view text) {
  // There is one row per player, so accepting a newer text overwrites the earlier digest.
  database_.Run(
      "INSERT INTO consents (player, digest) VALUES (?, ?) ON CONFLICT DO UPDATE SET digest = excluded.digest", player_,
      Sha1(text));
}

bool Consent::HasAccepted(std::string_view text) const {
  // Without a row the value is an empty optional, which equals no digest, so a new player counts
  // as not having accepted.
  return database_.Value<std::string>("SELECT digest FROM consents WHERE player = ?", player_) == Sha1(text);
}

Wire::ConsentModel GetConsent(const Call& call, const std::optional<Player>& player) {
  auto page = [&](std::string_view name) { return call.Pages.Address(call.Language, name); };
  return {
      .Show = !player || !Consent(*player).HasAccepted(PresentText(call)),
      .ConsentUrl = page("consent.txt"),
      .ConsentUrlUpdate = page("consent-update.txt"),
      .TermsOfServiceUrl = page("terms.html"),
      .PrivacyPolicyUrl = page("privacy.html"),
  };
}

Wire::ConsentModel AcceptConsent(const Call& call, const Player& player) {
  Consent(player).Accept(PresentText(call));
  // Reads the state back after the write, so the answer already reflects the new digest.
  return GetConsent(call, player);
}

}
