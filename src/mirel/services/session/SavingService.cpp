/*
 * Listens for documents that couldn't be written, reports the failure and tries again every few
 * seconds until a write succeeds or the game shuts down.
 */
#include "mirel/services/session/SavingService.h"

#include "pelto/database/Unsaved.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"

namespace Mirel {

constexpr double SecondsBetweenTries = 5;

SavingService::SavingService(const ServiceUtils& utils) : BaseService(utils) {
  ListenToUnsaved([this, &waits = Engine::Current().Waits](std::error_code why) {
    // The listener just queues the work. The service may be gone when the work runs, so it holds a
    // Ref and checks it.
    waits.Post([self = Ref(*this), why] {
      if (!self) return;
      self->OnFailed.Emit(why);
      self->SaveAgain().Detach();
    });
  });
}

// The listener captures `this`, so it must not stay registered after the service.
SavingService::~SavingService() { ListenToUnsaved(nullptr); }

void SavingService::Shutdown() {
  // The loop in SaveAgain stops at its next check, and one last try is made right here.
  isShutDown_ = true;
  (void)Documents().WriteUnsaved();
}

Task<> SavingService::SaveAgain() {
  while (!isShutDown_) {
    // The wait comes first, because a write has just failed.
    co_await Seconds(SecondsBetweenTries);
    if (co_await InBackground([database = Utils.Database] { return database->WriteUnsaved().has_value(); })) break;
  }
}

}
