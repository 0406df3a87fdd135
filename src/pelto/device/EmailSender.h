#pragma once
#include <string>

#include "pelto/Pelto.h"

namespace Pelto {

// Opens what doesn't belong into the game: pages, new messages.
class IExternalUrlHandler {
public:
  virtual void OpenUrl(const std::string& url) = 0;

protected:
  ~IExternalUrlHandler() = default;
};

// Opens a new message in the player's mail program.
class EmailSender {
public:
  void SetExternalUrlHandler(IExternalUrlHandler* handler) { ExternalUrlHandler = handler; }

  // Subject and body are percent-encoded.
  void Send(const std::string& subject, const std::string& body, const std::string& emailTo) const;

private:
  IExternalUrlHandler* ExternalUrlHandler = nullptr;
};

// Hands a text to the player's friends. There is no place here that all programs share through, so the text is copied
// and also stands in a message to whom the player likes.
class ShareNative {
public:
  explicit ShareNative(std::shared_ptr<const EmailSender> mail) : Mail(std::move(mail)) {}

  void ShareLink(const std::string& subject, const std::string& body) const;

private:
  std::shared_ptr<const EmailSender> Mail;
};

}
