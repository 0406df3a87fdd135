#pragma once

namespace Mirel::Ads {

// The game after which an interstitial is shown.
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
