#pragma once
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// Keeps downloads on the disk. Those that weren't used for 30 days are deleted when the game starts.
class FileCacheService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<> Init();  // before anything else

  // A key is the name of a file.
  bool Exists(const std::string& key) const;
  Task<std::optional<std::string>> Get(std::string key) const;
  Task<> Set(std::string key, std::string data) const;
  Task<> Remove(std::string key) const;
  void Clear() const;  // at once, as the files show what the player looked at, and when

private:
  void CheckInitialized() const;

  bool initialized_ = false;
};

}
