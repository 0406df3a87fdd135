#pragma once
#include <span>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server {

// Knows which words of the same length differ in one letter. A word's number is its position in the list.
class WordGraph {
public:
  struct Step {
    int Word = 0;
    int Place = 0;  // the position of the letter that changes
  };

  explicit WordGraph(std::span<const Letters> words);

  const std::vector<Step>& StepsFrom(int word) const { return steps_[word]; }

private:
  std::vector<std::vector<Step>> steps_;
};

}
