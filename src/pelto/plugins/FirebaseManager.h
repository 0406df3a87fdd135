#pragma once
#include "pelto/service/PluginManagers.h"
#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Pelto {

enum class FirebaseStatus { Unknown, NotInitialized, Initializing, Initialized, InitializationFailed };

// Starts what usage reports, crash reports and push messages have in common.
class FirebaseManager : public Object, public IPluginManager {
public:
  bool Supported() const override { return true; }

  Task<> Initialize();  // always ends; later calls do nothing
  void SetUserId(std::string);
  void TakeDown() { takenDown_ = true; }  // push messages are heard no more

  FirebaseStatus Status() const { return status_; }
  bool HasReported() const { return status_ >= FirebaseStatus::Initialized; }
  bool IsUsable() const { return status_ == FirebaseStatus::Initialized && !takenDown_; }
  const std::string& UserId() const { return userId_; }

  // The start has ended, well or badly, and the user is known: what was held back can be sent or dropped. It is told
  // again for each later user id.
  Signal<> OnSettled;

private:
  void TellIfSettled();

  FirebaseStatus status_ = FirebaseStatus::NotInitialized;
  std::string userId_;
  bool takenDown_ = false;
};

}
