/*
 * Holds the fixed price list of things a player can spend coins on, and looks up single entries in
 * it. The table is a compile-time array with one row per sink, and both functions hand out views
 * of that same array, so no row is copied and no set-up call is needed. A row joins the cost with
 * the ad placement, the analytics values and the texts of the purchase dialog, so one lookup gives
 * a caller all of them. The rows are filled by position, so a new field in the middle of
 * CoinsSinkConfig would shift the values behind it.
 */
#include "mirel/services/values/CoinsSinkConfig.h"

#include "pelto/text/TextKeys.h"

namespace Mirel::Coins {

namespace {

using enum CoinsSinkType;
using enum TextKey;
using PowerUp = Analytics::PowerUpAnalyticType;

// clang-format off
constexpr CoinsSinkConfig Sinks[] = {
    {CrosswordTradRevealLetter, 100, "pwr_up_cwd_trl",  PowerUp::RevealTile,
     "reveal_tile", powerup_reveal_letter_label},
    {CrosswordTradLetterBomb,   300, "pwr_up_cwd_tlb",  PowerUp::LetterBomb,
     "letter_bomb", powerup_letter_bomb_10, "bomb"},
    {CrosswordMiniRevealLetter, 100, "pwr_up_cwd_mrl",  PowerUp::RevealTile,
     "reveal_tile", powerup_reveal_letter_label},
    {CrosswordMiniLetterBomb,   300, "pwr_up_cwd_mlb",  PowerUp::LetterBomb,
     "letter_bomb", powerup_letter_bomb_5, "bomb"},
    {RungleSkip,                 50, "",                PowerUp::RungleSkipWord,
     "rungle_skip"},
    {HashtagRandomValidate,     300, "pwr_up_hst_hint", PowerUp::HashtagRandomValidate,
     "hashtag_random_validate", tangle_powerup, "bulb", power_up_effect_hashtag},
    {HashtagMoreMoves,          400, "more_m_hst",      PowerUp::HashtagMoreMoves,
     "hashtag_more_moves"},
    {TangleHint,                100, "pwr_up_tgl_hint", PowerUp::TangleHint,
     "tangle_hint", tangle_powerup, "bulb", power_up_effect_tangle},
    {PasswordRevealYellow,      200, "pwr_up_psw_hint", PowerUp::PasswordHint,
     "password_hint", tangle_powerup, "bulb", power_up_effect_password},
    {SearchHint,                100, "pwr_up_src_hint", PowerUp::SearchHint,
     "search_hint", search_power_up_button, "bulb", power_up_effect_search},
    {SudokuHint,                100, "pwr_up_sku_hint", PowerUp::SudokuHint,
     "sudoku_hint", sudoku_button_clue, "bulb", power_up_effect_sudoku},
    {SudokuMoreMistakes,        400, "more_m_sku",      PowerUp::SudokuMoreMistakes,
     "sudoku_more_mistakes"},
    {PermutoRevealLetter,       100, "pwr_up_prm_rl",   PowerUp::PermutoRevealLetter,
     "permuto_reveal_letter", permuto_powerup_reveal_letter, "reveal-letter"},
    {PermutoRevealFiveLetters,  300, "pwr_up_prm_rfl",  PowerUp::PermutoRevealFiveLetters,
     "permuto_reveal_five_letters", permuto_powerup_five_letters, "reveal-letters"},
    {PermutoRevealTile,         200, "pwr_up_prm_rt",   PowerUp::PermutoRevealTile,
     "permuto_reveal_tile", permuto_powerup_reveal_tile, "reveal-tile"},
    {PurchaseAvatar,            150, "",                PowerUp::Unknown},
    {PasswordMoreMoves,         400, "more_m_psw",      PowerUp::PasswordMoreMoves,
     "password_more_moves"},
    {RungleMoreTime,            400, "more_m_rng",      PowerUp::RungleMoreTime,
     "rungle_more_time"},
    {RecoverChama,              400, "",                PowerUp::Unknown},
    {ConnectedRevealGroup,      100, "pwr_up_ctd_rg",   PowerUp::ConnectedRevealGroup,
     "connected_reveal_group", connected_power_up_reveal_group, "show-groups"},
    {ConnectedRevealConnection, 200, "pwr_up_ctd_rc",   PowerUp::ConnectedRevealConnection,
     "connected_reveal_connection", connected_power_up_reveal_connection, "show-links",
     power_up_effect_connected},
    {ConnectedMoreMoves,        400, "more_m_ctd",      PowerUp::ConnectedMoreMoves,
     "connected_more_moves"},
    {SecretWordRevealLetter,    100, "pwr_up_scw_rl",   PowerUp::SecretWordRevealLetter,
     "secretword_reveal_letter", permuto_powerup_reveal_letter, "reveal-letter"},
    {SecretWordMoreMoves,       400, "more_m_scw",      PowerUp::SecretWordMoreMoves,
     "secretword_more_moves"},
    {CryptogramRevealLetter,    100, "pwr_up_cry_rl",   PowerUp::CryptogramRevealLetter,
     "cryptogram_reveal_letter", permuto_powerup_reveal_letter, "reveal-letter"},
    {CryptogramMoreMoves,       400, "more_m_cry",      PowerUp::CryptogramMoreMoves,
     "cryptogram_more_moves"},
    {NewRungleMoreMoves,        400, "more_m_n_rng",    PowerUp::NewRungleMoreMoves,
     "new_rungle_more_moves"},
    {NewRungleSkip,             200, "pwr_up_n_rng_sk", PowerUp::NewRungleSkip,
     "new_rungle_skip", puzzle_complete_show_solution, "skip",
     power_up_effect_rungle_word},
    {NewRungleRevealLetter,     100, "pwr_up_n_rng_rl", PowerUp::NewRungleHint,
     "new_rungle_reveal_letter", tangle_powerup, "bulb", power_up_effect_rungle_letter},
    {ConsensusRevealLetter,     100, "pwr_up_con_rl",   PowerUp::ConsensusRevealLetter,
     "consensus_reveal_letter", consensus_powerup_reveal_letter, "reveal-letter"},
    {ConsensusRevealLetters,    200, "pwr_up_con_rls",  PowerUp::ConsensusRevealLetters,
     "consensus_reveal_letters", consensus_powerup_reveal_letters, "reveal-letters"},
    {ConsensusMoreMove,         400, "more_m_con",      PowerUp::ConsensusMoreMove,
     "consensus_more_moves", tangle_powerup},
    {WordChainRevealLetter,     100, "pwr_up_wrc_rl",   PowerUp::WordChainRevealLetter,
     "wordchain_reveal_letter", wordchain_powerup_reveal_letter, "reveal-letter"},
    {WordChainRevealLetters,    200, "pwr_up_wrc_rls",  PowerUp::WordChainRevealLetters,
     "wordchain_reveal_letters", wordchain_powerup_reveal_letters, "reveal-letters"},
    {WordChainMoreMove,         400, "more_m_wrc",      PowerUp::WordChainMoreMove,
     "wordchain_more_moves", tangle_powerup},
};
// clang-format on

}

// The span points into the constant array, which lives as long as the program, so callers may keep
// it. The rows come in the order in which they are written above. Rows with an empty AdPlacement,
// such as RungleSkip, or without a Title, such as HashtagMoreMoves, are included, so a caller that
// needs these values must test for them.
std::span<const CoinsSinkConfig> AllCoinsSinks() { return Sinks; }

// Searches the rows from the top and compares only Type, so a sink needs exactly one row: a second
// one for the same type would never be reached. For TangleHint it returns the row with the cost
// 100 and the placement pwr_up_tgl_hint. The reference stays valid for the whole run.
const CoinsSinkConfig& ConfigOf(CoinsSinkType type) {
  auto found = std::ranges::find(Sinks, type, &CoinsSinkConfig::Type);
  // A sink without a row is a mistake in the program, not a free item, so the lookup throws
  // instead of returning a cost of 0. The table isn't checked against the enum at compile time
  // here: a new CoinsSinkType without a row shows up only when this line is reached.
  if (found == std::end(Sinks)) throw std::out_of_range(fmt::format("The sink {} has no price.", int(type)));
  return *found;
}

}
