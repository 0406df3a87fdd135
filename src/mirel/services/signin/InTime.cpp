/*
 * Gives up on a sign-in after a period in which no form was open at its start and none was opened.
 */
#include "mirel/services/signin/InTime.h"

#include "platform/device/SignInNetwork.h"
#include "platform/frame/Wait.h"

namespace Mirel::Account {

Task<> RunOutOfPatience(double seconds, std::function<void()> giveUp) {
  auto& device = SignInDevice::Current();
  while (true) {
    int sheetsOpened = device.SheetsOpened;
    bool wasOpen = device.SheetIsOpen;
    co_await RealSeconds(seconds);
    // With 12 seconds and a form open from second 5 to 20, the checks at 12 and 24 start another
    // round, and the one at 36 gives up.
    if (!wasOpen && device.SheetsOpened == sheetsOpened) co_return giveUp();
  }
}

}
