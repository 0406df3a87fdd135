#pragma once
#include "mirel/games/search/SearchPuzzle.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Search {

// The list of the words to find. In the daily hard puzzle each is behind a lock until it is found.
class SearchCorrectWordAreaController : public Component {
public:
  static SearchCorrectWordAreaController& Add(Builder& column, int minRows);

  void Init(const SearchPuzzle&);
  void RefreshWords(const SearchPuzzle&);  // those that were found since pop

private:
  struct Entry {
    Ref<Node> Chip;
    bool Found = false;
  };
  Entry AddEntry(const SearchCorrectWord&, const SearchPuzzle&);

  std::vector<Entry> entries_;  // in the order of the words
};

}
