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

class ConfigOverrides {
public:
  using Values = std::vector<std::pair<Json::json_pointer, Json>>;

  // Takes "Ads.Interstitial.Enabled" and "true", for example, or a path that begins with "PlayTest.". A value that
  // isn't JSON is a text. Returns false if the path or the value's type is wrong.
  [[nodiscard]] bool Set(std::string_view path, std::string_view value);

  void ApplyTo(Wire::ConfigModel&) const;
  void ApplyTo(Wire::PlayTestOfferModel&) const;

private:
  Values config_, playTest_;
};

}
