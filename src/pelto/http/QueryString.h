#pragma once
#include "pelto/http/HttpData.h"
#include "platform/data/Encoding.h"

namespace Pelto {

// Writes the fields as the end of an address, for a request without a body.
inline std::string QueryString(const HttpData& data) { return "?json=" + PercentEncode(data.AsJson()); }

}
