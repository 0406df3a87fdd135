#pragma once
#include <filesystem>

#include "server/Server.h"
#include "wire/puzzle/Consensus.h"

namespace Server::Consensus {

// The questions of a language, each with its answers.
class Questions {
public:
  static constexpr std::string_view File = "consensus.txt";

  explicit Questions(const std::filesystem::path& languageFolder);

  std::vector<Wire::ConsensusModel> All;
};

}
