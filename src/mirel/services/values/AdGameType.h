#pragma once

namespace Mirel::Ads {

// The game that was played before an ad.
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
