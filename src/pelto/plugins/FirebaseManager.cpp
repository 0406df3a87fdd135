/*
 * Starts the service once and tells the dependent managers when both the outcome and the user id
 * are known, in whichever order they come.
 */
#include "pelto/plugins/FirebaseManager.h"

#include "platform/device/Patience.h"
#include "platform/device/UsageReports.h"
#include "platform/log/Log.h"
#include "platform/text/Text.h"

namespace Pelto {

Task<> FirebaseManager::Initialize() {
  if (status_ != FirebaseStatus::NotInitialized)
    co_return Log::Info("FirebaseManager already initialized. Status: {}", int(status_));

  // Set before the wait, so a second call made meanwhile returns at once.
  status_ = FirebaseStatus::Initializing;
  // No answer in time counts as a failed start.
  bool available = co_await AnswerOr(UsageReports::Current().CheckDependencies(), false);
  if (!available) Log::Info("Firebase Initialization Failed");
  status_ = available ? FirebaseStatus::Initialized : FirebaseStatus::InitializationFailed;
  TellIfSettled();
}

void FirebaseManager::SetUserId(std::string id) {
  userId_ = std::move(id);
  TellIfSettled();
}

void FirebaseManager::TellIfSettled() {
  if (HasReported() && !IsBlank(userId_)) OnSettled.Emit();
}

}
