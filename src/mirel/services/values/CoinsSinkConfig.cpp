#include "mirel/services/values/CoinsSinkConfig.h"

namespace Mirel::Coins {

namespace {

using enum CoinsSinkType;
using PowerUp = Analytics::PowerUpAnalyticType;

// clang-format off
constexpr CoinsSinkConfig Sinks[] = {
    {CrosswordTradRevealLetter,  100, "pwr_up_cwd_trl",   PowerUp::RevealTile},
    {CrosswordTradLetterBomb,    300, "pwr_up_cwd_tlb",   PowerUp::LetterBomb},
    {CrosswordMiniRevealLetter,  100, "pwr_up_cwd_mrl",   PowerUp::RevealTile},
    {CrosswordMiniLetterBomb,    300, "pwr_up_cwd_mlb",   PowerUp::LetterBomb},
    {RungleSkip,                  50, "",                 PowerUp::RungleSkipWord},
    {HashtagRandomValidate,      300, "pwr_up_hst_hint",  PowerUp::HashtagRandomValidate},
    {HashtagMoreMoves,           400, "more_m_hst",       PowerUp::HashtagMoreMoves},
    {TangleHint,                 100, "pwr_up_tgl_hint",  PowerUp::TangleHint},
    {PasswordRevealYellow,       200, "pwr_up_psw_hint",  PowerUp::PasswordHint},
    {SearchHint,                 100, "pwr_up_src_hint",  PowerUp::SearchHint},
    {SudokuHint,                 100, "pwr_up_sku_hint",  PowerUp::SudokuHint},
    {SudokuMoreMistakes,         400, "more_m_sku",       PowerUp::SudokuMoreMistakes},
    {PermutoRevealLetter,        100, "pwr_up_prm_rl",    PowerUp::PermutoRevealLetter},
    {PermutoRevealFiveLetters,   300, "pwr_up_prm_rfl",   PowerUp::PermutoRevealFiveLetters},
    {PermutoRevealTile,          200, "pwr_up_prm_rt",    PowerUp::PermutoRevealTile},
    {PurchaseAvatar,             150, "",                 PowerUp::Unknown},
    {PasswordMoreMoves,          400, "more_m_psw",       PowerUp::PasswordMoreMoves},
    {RungleMoreTime,             400, "more_m_rng",       PowerUp::RungleMoreTime},
    {RecoverChama,               400, "",                 PowerUp::Unknown},
    {ConnectedRevealGroup,       100, "pwr_up_ctd_rg",    PowerUp::ConnectedRevealGroup},
    {ConnectedRevealConnection,  200, "pwr_up_ctd_rc",    PowerUp::ConnectedRevealConnection},
    {ConnectedMoreMoves,         400, "more_m_ctd",       PowerUp::ConnectedMoreMoves},
    {SecretWordRevealLetter,     100, "pwr_up_scw_rl",    PowerUp::SecretWordRevealLetter},
    {SecretWordMoreMoves,        400, "more_m_scw",       PowerUp::SecretWordMoreMoves},
    {CryptogramRevealLetter,     100, "pwr_up_cry_rl",    PowerUp::CryptogramRevealLetter},
    {CryptogramMoreMoves,        400, "more_m_cry",       PowerUp::CryptogramMoreMoves},
    {NewRungleMoreMoves,         400, "more_m_n_rng",     PowerUp::NewRungleMoreMoves},
    {NewRungleSkip,              200, "pwr_up_n_rng_sk",  PowerUp::NewRungleSkip},
    {NewRungleRevealLetter,      100, "pwr_up_n_rng_rl",  PowerUp::NewRungleHint},
    {ConsensusRevealLetter,      100, "pwr_up_con_rl",    PowerUp::ConsensusRevealLetter},
    {ConsensusRevealLetters,     200, "pwr_up_con_rls",   PowerUp::ConsensusRevealLetters},
    {ConsensusMoreMove,          400, "more_m_con",       PowerUp::ConsensusMoreMove},
    {WordChainRevealLetter,      100, "pwr_up_wrc_rl",    PowerUp::WordChainRevealLetter},
    {WordChainRevealLetters,     200, "pwr_up_wrc_rls",   PowerUp::WordChainRevealLetters},
    {WordChainMoreMove,          400, "more_m_wrc",       PowerUp::WordChainMoreMove},
};
// clang-format on

}

std::span<const CoinsSinkConfig> AllCoinsSinks() { return Sinks; }

const CoinsSinkConfig& ConfigOf(CoinsSinkType type) {
  auto found = std::ranges::find(Sinks, type, &CoinsSinkConfig::Type);
  if (found == std::end(Sinks)) throw std::out_of_range(fmt::format("The sink {} has no price.", int(type)));
  return *found;
}

}
