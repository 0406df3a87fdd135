#pragma once
#include "pelto/api/UriCode.h"
#include "wire/Wire.h"

namespace Wire {

struct DovraApiEndpoints {
  UriCode LanguageList{"language/list", 8003};
  UriCode CountryList{"country/list", 8002};
  UriCode TrackEvent{"analytics/track", 4001};
};

// The calls that the framework makes by itself, in every game.
inline constexpr DovraApiEndpoints DovraApiEndpoint;

}
