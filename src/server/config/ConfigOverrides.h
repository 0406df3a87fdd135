#pragma once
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

  // Takes "Ads.Banner.Enabled" and "true", for example. Returns false if the path or the value's type is wrong.
  [[nodiscard]] bool Set(std::string_view path, std::string_view value);

  void ApplyTo(Wire::ConfigModel&) const;
  void ApplyTo(Wire::PlayTestOfferModel&) const;

private:
  Values config_, playTest_;
};

}
