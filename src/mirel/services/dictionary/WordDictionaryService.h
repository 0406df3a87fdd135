#pragma once
#include "mirel/services/dictionary/WordDictionary.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// The words that count in the player's language: the list that ships with the game, or a newer one from the server.
class WordDictionaryService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Waits three seconds at most for a newer list. One that comes later replaces the dictionary then.
  Task<ServiceResponse<>> LoadDictionary();
  // None before the first load. Whoever holds a dictionary keeps it when it is replaced.
  std::shared_ptr<const Puzzle::WordDictionary> WordDictionary() const { return wordDictionary_; }

private:
  Task<ServiceResponse<>> LoadLocalDictionary(std::string language);
  Task<> DownloadUpdatedDictionary(std::string language, std::string url);

  std::shared_ptr<const Puzzle::WordDictionary> wordDictionary_;
  std::string language_;  // for which it was loaded
};

}
