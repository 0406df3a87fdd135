#pragma once
#include <string>

#include <nlohmann/json_fwd.hpp>

#include "pelto/Pelto.h"

namespace Pelto {

// A tree of JSON nodes. Members keep their order. Dates and identifiers stay texts.
using Json = nlohmann::ordered_json;

// The reason why a text couldn't be read, such as "Cells[3].Value: String where Integer belongs".
struct JsonError {
  std::string Path;  // empty if the error concerns the whole text
  std::string Problem;

  std::string ToString() const { return Path.empty() ? Problem : Path + ": " + Problem; }
};

}
