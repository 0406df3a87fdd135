#pragma once
#include <string>

#include <nlohmann/json_fwd.hpp>

#include "pelto/Pelto.h"

namespace Pelto {

// A tree of JSON nodes. Members keep their order; dates and identifiers stay the texts they were written as.
using Json = nlohmann::ordered_json;

// Why a text did not become an object: "Cells[3].Value: String where Integer belongs".
struct JsonError {
  std::string Path;  // empty when the whole text is at fault
  std::string Problem;

  std::string ToString() const { return Path.empty() ? Problem : Path + ": " + Problem; }
};

}
