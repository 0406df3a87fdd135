#pragma once

namespace Mirel::Ads {

enum class AdGameType {
  Rungle = 1,
  CrosswordMini,
  CrosswordTrad,
  Password,
  Hashtag,
  Tangle,
  Sudoku,
  Permuto,
  Search,
  Connected,
  SecretWord,
  Cryptogram,
  Consensus,
  WordChain,
};

}
