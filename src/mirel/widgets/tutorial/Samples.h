/*
 * Holds one game's sample words as named lists, filled once by the constructor.
 */
#pragma once
#include <map>
#include <string>
#include <vector>

#include "mirel/services/Mirel.h"

namespace Mirel::Tutorial {

// The words that a game's tutorial shows. "assets/pelto/tutorials/README.md" explains them.
class Samples {
public:
  explicit Samples(const std::string& game);

  // Takes the first entry, so the list must not be empty.
  const std::string& Text(const std::string& name) const { return List(name).front(); }
  // Throws std::out_of_range for an unknown name.
  const std::vector<std::string>& List(const std::string& name) const { return lists_.at(name); }

  std::string Language;

private:
  std::map<std::string, std::vector<std::string>> lists_;
};

}
