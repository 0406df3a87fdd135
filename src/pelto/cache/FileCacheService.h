#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// Keeps downloads on the disk. When the game starts, it deletes those that weren't used for 30 days.
class FileCacheService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<> Init();  // must end before anything else is called

  // `key` is the name of a file.
  bool Exists(const std::string& key) const;
  Task<std::optional<std::string>> Get(std::string key) const;
  Task<> Set(std::string key, std::string data) const;
  Task<> Remove(std::string key) const;
  void Clear() const;  // deletes everything at once, because the files show what the player looked at, and when

private:
  void CheckInitialized() const;

  bool initialized_ = false;
};

}
