#pragma once
#include "pelto/service/PluginManagers.h"
#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Pelto {

enum class FirebaseStatus { Unknown, NotInitialized, Initializing, Initialized, InitializationFailed };

// Starts the service on which usage reports, crash reports and push messages are based.
class FirebaseManager : public Object, public IPluginManager {
public:
  bool Supported() const override { return true; }

  Task<> Initialize();  // always ends; further calls do nothing
  void SetUserId(std::string);
  void TakeDown() { takenDown_ = true; }  // stops listening to push messages

  FirebaseStatus Status() const { return status_; }
  bool HasReported() const { return status_ >= FirebaseStatus::Initialized; }
  bool IsUsable() const { return status_ == FirebaseStatus::Initialized && !takenDown_; }
  const std::string& UserId() const { return userId_; }

  // Emitted when the start has succeeded or failed and the user is known, and again for each later user id.
  Signal<> OnSettled;

private:
  void TellIfSettled();

  FirebaseStatus status_ = FirebaseStatus::NotInitialized;
  std::string userId_;
  bool takenDown_ = false;
};

}
