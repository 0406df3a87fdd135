#pragma once
#include "mirel/services/dictionary/WordDictionary.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// The dictionary ships with the game, and the server may have a newer one.
class WordDictionaryService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // Waits up to three seconds for a newer dictionary. If it comes later, it replaces the current one then.
  Task<ServiceResponse<>> LoadDictionary();
  // Null before the first load. Callers may keep the dictionary: it doesn't change when a newer one replaces it.
  std::shared_ptr<const Puzzle::WordDictionary> WordDictionary() const { return wordDictionary_; }

private:
  Task<ServiceResponse<>> LoadLocalDictionary(std::string language);
  Task<> DownloadUpdatedDictionary(std::string language, std::string url);

  std::shared_ptr<const Puzzle::WordDictionary> wordDictionary_;
  std::string language_;
};

}
