#pragma once
#include "wire/api/UriCode.h"

namespace Wire {

struct DovraApiEndpoints {
  UriCode LanguageList{"language/list", 8003};
  UriCode CountryList{"country/list", 8002};
  UriCode TrackEvent{"analytics/track", 4001};
  // A plain GET, outside of "/api/": is there an internet?
  UriCode NoContent204{"generate_204", 8001};
};

// The calls that the framework makes by itself.
inline constexpr DovraApiEndpoints DovraApiEndpoint;

}
