/*
 * Turns JSON into gzipped text and back, reading text that Gunzip rejects as plain JSON.
 */
#include "server/puzzles/Packed.h"

#include "pelto/json/NodraConverter.h"
#include "platform/data/Gzip.h"

namespace Server {

std::string Pack(const Json& json) { return Gzip(NodraConverter().ToJsonString(json)); }

Json Unpack(const std::string& packed) { return NodraConverter::Parse(Gunzip(packed).value_or(packed)).value(); }

}
