/*
 * Packs data as JSON into one percent-encoded query parameter.
 */
#pragma once
#include "pelto/http/HttpData.h"
#include "platform/data/Encoding.h"

namespace Pelto {

inline std::string QueryString(const HttpData& data) { return "?json=" + PercentEncode(data.AsJson()); }

}
