/*
 * Builds a subject and a request for the player's data, then hands the finished mail to the
 * device's sender. Both public forms end in Send, which adds the report as the body.
 */
#include "mirel/services/share/EmailService.h"

#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"
#include "platform/data/Encoding.h"

namespace Mirel::Share {

namespace {

constexpr auto SupportAddress = "";  // there is no support address, so the player chooses the recipient

}

void EmailService::SendContactEmail(ContactUsOrigin origin, const std::optional<ServiceResponse<>>& response) {
  std::string subject = Words(TextKey::email_subject_contact_us);
  if (response) subject += " - Error Code: " + response->SupportCode.Code();
  // The request holds just a pointer to the statistics. Send reads them before it returns, so the
  // pointer doesn't have to last longer.
  Send(subject, {.Origin = origin, .Response = response, .ApiCallerStatistics = &Api().Statistics()});
}

void EmailService::SendContactEmail(ContactUsOrigin origin, const std::string& bootObjectName,
                                    const std::string& exception) {
  // The boot object's name travels as additional data, because there is no server response in this
  // case.
  Send(Words(TextKey::email_subject_contact_us),
       {.Origin = origin, .Exception = exception, .AdditionalData = bootObjectName});
}

void EmailService::Send(const std::string& subject, PlayerDataRequest request) {
  request.InsertEmailTexts = true;
  // Encoding keeps the report's lines apart: each CR LF becomes %0D%0A.
  Utils.EmailSender->Send(PercentEncode(subject), PercentEncode(GetPlayerData(Utils, request)), SupportAddress);
}

}
