#pragma once
#include <string>
#include <vector>

#include "pelto/json/Json.h"
#include "server/Server.h"

namespace Wire {
struct ConfigModel;
struct PlayTestOfferModel;
}

namespace Server {

// Values that take the place of the built-in configuration's.
class ConfigOverrides {
public:
  using Values = std::vector<std::pair<Json::json_pointer, Json>>;

  // Set("Ads.Interstitial.Enabled", "true"). The value is JSON, or else a text. False if the configuration has no such
  // path, or the value doesn't fit there. Paths that begin with "PlayTest." lead into the play test's offer.
  [[nodiscard]] bool Set(std::string_view path, std::string_view value);

  void ApplyTo(Wire::ConfigModel&) const;
  void ApplyTo(Wire::PlayTestOfferModel&) const;

private:
  Values config_, playTest_;
};

}
