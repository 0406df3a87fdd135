/*
 * Gives read access to the stored statistics documents, either all of them or the one for a
 * language. RegisterRecords is static, so it can run before a session or a repository exists.
 */
#pragma once
#include "mirel/services/statistics/PlayerStatistics.h"
#include "pelto/database/Database.h"
#include "pelto/database/Repository.h"

namespace Mirel::Puzzle {

// There is one document for each language.
class GameStatisticsRepository {
public:
  static void RegisterRecords(Database&);  // registers the types that the documents contain

  explicit GameStatisticsRepository(Session& session) : repository_(session.GetRepository<PlayerStatistics>()) {}

  std::vector<std::shared_ptr<PlayerStatistics>> GetAll() const { return repository_.ListAll(); }
  std::shared_ptr<PlayerStatistics> GetByLanguage(const std::string& languageCode) const {
    // The language code has to match exactly, including upper and lower case.
    return repository_.FirstOrDefault([&](const auto& stored) { return stored.Language == languageCode; });
  }

private:
  Pelto::Repository<PlayerStatistics> repository_;
};

}
