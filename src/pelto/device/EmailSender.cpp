/*
 * Opens a mail draft through a `mailto:` link. A URL handler must be set before Send, which uses
 * the pointer unchecked.
 */
#include "pelto/device/EmailSender.h"

#include "platform/data/Encoding.h"
#include "platform/device/Clipboard.h"

namespace Pelto {

void EmailSender::Send(const std::string& subject, const std::string& body, const std::string& emailTo) const {
  externalUrlHandler_->OpenUrl(fmt::format("mailto:{}?subject={}&body={}", emailTo, subject, body));
}

void ShareNative::ShareLink(const std::string& subject, const std::string& body) const {
  Clipboard::Copy(body);
  // Encoding keeps characters such as `&` in the text from ending a field of the link. The empty
  // address leaves the recipient open.
  mail_->Send(PercentEncode(subject), PercentEncode(body), "");
}

}
