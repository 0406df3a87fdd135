/*
 * Offers the push token and received push messages to the rest of the game, depending on the state
 * of a shared FirebaseManager.
 */
#pragma once
#include "pelto/plugins/Notification.h"
#include "pelto/service/PluginManagers.h"
#include "platform/device/PushMessaging.h"

namespace Pelto {

class FirebaseManager;

class FireMessagingManager : public Object, public IPluginManager {
public:
  // The pointer must not be null, since it is used without a check.
  explicit FireMessagingManager(std::shared_ptr<const FirebaseManager> firebase) : firebase_(std::move(firebase)) {}

  bool Supported() const override { return true; }

  // Returns an empty text if there is no token. Throws before the FirebaseManager has settled.
  Task<std::string> GetToken();
  void AddMessageReceivedListener(Object& subscriber, std::function<void(const ReceivedNotification&)>);

private:
  void Receive(const PushMessage&);

  const std::shared_ptr<const FirebaseManager> firebase_;
  Signal<const ReceivedNotification&> listeners_;
  // The latest token, or empty while none is known.
  std::string token_;
  // Each flag is set at the first use and never reset, so each subscription is made only once.
  bool tokenRequested_ = false, receivingMessages_ = false;
};

}
