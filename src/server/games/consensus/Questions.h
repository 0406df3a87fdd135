#pragma once
#include <filesystem>

#include "server/Server.h"
#include "server/games/consensus/Phrasing.h"
#include "wire/puzzle/Consensus.h"

namespace Server::Consensus {

class Questions {
public:
  static constexpr std::string_view File = "consensus.txt";

  struct Question {
    Wire::ConsensusModel Written;  // the question with the wordings in the file
    std::vector<Frame> Frames;     // the frames that fit its answers
  };

  explicit Questions(const std::filesystem::path& languageFolder);

  std::vector<Question> All;
};

// Returns the question as it is sent to the game, with all ways to say its answers.
Wire::ConsensusModel Ask(const Questions::Question&, const Phrasing&);

}
