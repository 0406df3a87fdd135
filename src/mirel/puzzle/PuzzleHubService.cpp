/*
 * Fills the hub's table with the services of the games, so that callers can go from a puzzle type
 * to its service.
 */
#include "mirel/puzzle/PuzzleHubService.h"

#include "mirel/connected/ConnectedService.h"
#include "mirel/consensus/ConsensusService.h"
#include "mirel/crossword/CrosswordMiniService.h"
#include "mirel/crossword/CrosswordTraditionalService.h"
#include "mirel/cryptogram/CryptogramService.h"
#include "mirel/hashtag/HashtagService.h"
#include "mirel/password/PasswordService.h"
#include "mirel/permuto/PermutoService.h"
#include "mirel/rungle/RungleService.h"
#include "mirel/search/SearchService.h"
#include "mirel/secretword/SecretWordService.h"
#include "mirel/sudoku/SudokuService.h"
#include "mirel/tangle/TangleService.h"
#include "mirel/wordchain/WordChainService.h"

namespace Mirel::Puzzle {

// Has to run before the first ServiceOf, which throws while the table is empty. A new game is
// added to this list, and its service needs a Type of its own: with a Type already used, the later
// entry would replace the earlier one.
void PuzzleHubService::SetupPuzzleServices() {
  Add<Crossword::CrosswordTraditionalService, Crossword::CrosswordMiniService, Rungle::RungleService,
      Password::PasswordService, Hashtag::HashtagService, Tangle::TangleService, Search::SearchService,
      Sudoku::SudokuService, Permuto::PermutoService, Connected::ConnectedService, SecretWord::SecretWordService,
      Cryptogram::CryptogramService, Consensus::ConsensusService, WordChain::WordChainService>();
}

}
