/*
 * Builds the parameters of the player's invitation link and redeems the code in a link that
 * brought the player here. A code comes from one of the two AppsFlyer callbacks or from an earlier
 * session, and both ways lead to `Redeem`. The shared `ConversionData` records the progress:
 * `WaitingCode` is a code not yet settled, and `Used` tells that one was redeemed.
 */
#include "mirel/services/social/InviteFriendsService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/social/ProfileService.h"
#include "pelto/database/Single.h"
#include "pelto/json/NodraConverter.h"
#include "platform/text/Text.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Social {

using Analytics::AppsFlyerService, Analytics::Source;

namespace {

// Returns an empty string if the data can't be parsed, has no code or holds one that isn't a
// string, such as a number.
std::string CodeIn(std::string_view data) {
  auto link = NodraConverter::Parse(data).value_or(Json());
  auto code = link.find(InviteFriendsService::PlayerCodeKey);
  return code != link.end() && code->is_string() ? code->get<std::string>() : "";
}

}

int InviteFriendsService::InviteFriendsCoinsValue() const {
  return GetService<Config::ConfigService>().Config().Global.InviteFriendCoins;
}

// The player's own profile must be loaded, or `value()` throws.
LinkParameters InviteFriendsService::GetShareParameters() const {
  return {{PlayerCodeKey, GetService<ProfileService>().MyProfile().value().Code},
          {"lang", GetService<Locale::LocaleService>().Locale().Language.Code}};
}

void InviteFriendsService::CreateAppsFlyerListeners() {
  auto& attribution = GetService<AppsFlyerService>();
  if (attribution.ConversionData->Used) return;
  auto redeem = [this](Source source, const std::string& data) { AddFriendFromAppsFlyerLink(source, data).Detach(); };
  attribution.ConversionDataListener.OnConversionCallback.Subscribe(*this, redeem);
  attribution.ConversionDataListener.OnAttributionCallback.Subscribe(*this, redeem);
  // A code still waiting from an earlier session is tried again here.
  if (auto& code = attribution.ConversionData->WaitingCode; !code.empty()) Redeem(code).Detach();
}

Task<> InviteFriendsService::AddFriendFromAppsFlyerLink(Source source, std::string data) {
  // Only a conversion is limited to one use. A link reported through attribution is still followed
  // up.
  if (source == Source::Conversion && GetService<AppsFlyerService>().ConversionData->Used) co_return;
  auto code = CodeIn(data);
  if (IsBlank(code)) co_return Log::Info("The link has no friend's code.");
  co_await Redeem(code);
}

Task<> InviteFriendsService::Redeem(std::string code) {
  // Stored before the first wait. If a request below fails, the code stays and is tried again at a
  // later start.
  KeepConversion(/*used=*/false, code);
  auto isOwn = co_await IsOwnCode(code);
  if (isOwn.Fail()) co_return;
  if (isOwn.Data) co_return KeepConversion(/*used=*/false);

  HttpData fields{{PlayerCodeKey, code}};
  auto answer = co_await Api().Post<std::optional<Wire::AppInviteModel>>(Wire::MirelApiEndpoint.RedeemInvite, fields);
  if (answer.Fail()) co_return Log::Info("The invitation could not be redeemed.");
  // The server has answered, so this isn't a failure, but `Used` isn't set and another invitation
  // can still count.
  if (!answer.Record) Log::Info("Nobody has the code of the invitation.");
  KeepConversion(/*used=*/answer.Record.has_value());
}

Task<ServiceResponse<bool>> InviteFriendsService::IsOwnCode(std::string code) {
  auto& profiles = GetService<ProfileService>();
  // Without a profile the player has no code of their own, so the server needn't be asked.
  if (!profiles.HasCreatedProfile()) co_return Success(false);
  auto fetched = co_await profiles.GetMyProfile();
  if (fetched.Fail()) co_return Failure(fetched);
  co_return Success(profiles.MyProfile()->Code == code);
}

void InviteFriendsService::KeepConversion(bool used, std::string waitingCode) {
  auto& conversion = GetService<AppsFlyerService>().ConversionData;
  // Once set, `Used` stays set, even if a later code turns out to be the player's own or unknown.
  conversion->Used |= used;
  conversion->WaitingCode = std::move(waitingCode);
  Save(Documents(), conversion);  // saved at once, as the game may end before the server has answered
}

}
