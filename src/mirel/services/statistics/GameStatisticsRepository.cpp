/*
 * Registers the statistics record of each listed game with the database.
 */
#include "mirel/services/statistics/GameStatisticsRepository.h"

namespace Mirel::Puzzle {

// The fold expression calls RegisterType once for each type in the list.
template <class... Records>
static void Register(Database& database) {
  (database.RegisterType<Records>(), ...);
}

void GameStatisticsRepository::RegisterRecords(Database& database) {
  // The documents hold these records through IGameStatistic pointers, so the concrete types have
  // to be named here.
  Register<CrosswordsStatistics, RungleStatistics, PasswordStatistics, HashtagStatistics, TangleStatistics,
           SearchStatistics, SudokuStatistics, PermutoStatistics, ConnectedStatistics, SecretWordStatistics,
           CryptogramStatistics, ConsensusStatistics, WordChainStatistics>(database);
}

}
