#pragma once
#include "mirel/games/search/SearchPuzzle.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Search {

// In a daily hard puzzle a word is hidden behind a lock until it is found.
class SearchCorrectWordAreaController : public Component {
public:
  static SearchCorrectWordAreaController& Add(Builder& column, int minRows);

  void Init(const SearchPuzzle&);
  void RefreshWords(const SearchPuzzle&);  // animates the words that were found since the last call

private:
  struct Entry {
    Ref<Node> Chip;
    bool Found = false;
  };
  Entry AddEntry(const SearchCorrectWord&, const SearchPuzzle&);

  std::vector<Entry> entries_;  // in the order of the words
};

}
