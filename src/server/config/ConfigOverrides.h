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

// Values that replace those of the built-in configuration.
class ConfigOverrides {
public:
  using Values = std::vector<std::pair<Json::json_pointer, Json>>;

  // Takes "Ads.Interstitial.Enabled" and "true", for example. A value that isn't JSON is taken as a text. Returns false
  // if the configuration has no such path, or if the value has the wrong type. Paths that begin with "PlayTest." change
  // the offer of the play test.
  [[nodiscard]] bool Set(std::string_view path, std::string_view value);

  void ApplyTo(Wire::ConfigModel&) const;
  void ApplyTo(Wire::PlayTestOfferModel&) const;

private:
  Values config_, playTest_;
};

}
