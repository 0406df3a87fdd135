#pragma once
#include <string>

#include "pelto/Pelto.h"

namespace Pelto {

class IExternalUrlHandler {
public:
  virtual void OpenUrl(const std::string& url) = 0;

protected:
  ~IExternalUrlHandler() = default;
};

class EmailSender {
public:
  void SetExternalUrlHandler(IExternalUrlHandler* handler) { externalUrlHandler_ = handler; }

  // `subject` and `body` must be percent-encoded.
  void Send(const std::string& subject, const std::string& body, const std::string& emailTo) const;

private:
  IExternalUrlHandler* externalUrlHandler_ = nullptr;
};

// Desktops have no common way to share a text. So it is copied, and a new e-mail that contains it opens.
class ShareNative {
public:
  explicit ShareNative(std::shared_ptr<const EmailSender> mail) : mail_(std::move(mail)) {}

  void ShareLink(const std::string& subject, const std::string& body) const;

private:
  std::shared_ptr<const EmailSender> mail_;
};

}
