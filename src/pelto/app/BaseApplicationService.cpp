/*
 * Passes on to the application what an answer means for the whole game: a message, an unknown
 * player or a closed server. The constructor signs the service up with the API and the email
 * sender, and the destructor signs it off, so that neither keeps a pointer to a destroyed object.
 */
#include "pelto/app/BaseApplicationService.h"

#include "platform/text/Text.h"

namespace Pelto {

BaseApplicationService::BaseApplicationService(const ServiceUtils& utils, IBaseApplicationServiceHandler& handler)
    : BaseService(utils), applicationServiceHandler_(handler) {
  Api().SetApiResponseListener(this);
  Utils.EmailSender->SetExternalUrlHandler(this);
}

BaseApplicationService::~BaseApplicationService() {
  Api().SetApiResponseListener(nullptr);
  Utils.EmailSender->SetExternalUrlHandler(nullptr);
}

std::string BaseApplicationService::GetVersionAndBuildNumber() const {
  return fmt::format("v{} ({})", Settings().Version, Settings().BuildNumber);
}

void BaseApplicationService::OnApiResponse(const ApiResponse<>& answer) {
  using enum ApiResponseStatus;
  auto& application = applicationServiceHandler_;
  // Messages are shown for successful answers too, so this comes before the return.
  if (!IsBlank(answer.Msg())) application.OnMessageReceived(answer.Msg());
  if (answer.Ok()) return;

  if (answer.Status() == AuthenticationError) application.InvalidPlayer();
  bool closed = answer.Status() == Maintenance || answer.Status() == MustUpdate;
  // Both reasons share one flag: after Maintenance was announced, a later MustUpdate is ignored,
  // and the other way round.
  if (!closed || std::exchange(inMaintenanceOrForceUpdate_, true)) return;
  answer.Status() == Maintenance ? application.AppInMaintenance() : application.OnNeedToUpdateApp();
}

}
