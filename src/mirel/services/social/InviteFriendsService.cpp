#include "mirel/services/social/InviteFriendsService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/social/ProfileService.h"
#include "pelto/json/NodraConverter.h"
#include "platform/text/Text.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Social {

using Analytics::AppsFlyerService, Analytics::Source;

namespace {

// Empty if there is none.
std::string CodeIn(std::string_view data) {
  auto link = NodraConverter::Parse(data).value_or(Json());
  auto code = link.find(InviteFriendsService::PlayerCodeKey);
  return code != link.end() && code->is_string() ? code->get<std::string>() : "";
}

}

int InviteFriendsService::InviteFriendsCoinsValue() const {
  return GetService<Config::ConfigService>().Config().Global.InviteFriendCoins;
}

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
}

Task<> InviteFriendsService::AddFriendFromAppsFlyerLink(Source source, std::string data) {
  if (source == Source::Conversion && GetService<AppsFlyerService>().ConversionData->Used) co_return;
  auto code = CodeIn(data);
  if (IsBlank(code)) co_return Log::Info("The link has no friend's code.");
  if (!co_await MayRedeem(code)) co_return;

  HttpData fields{{PlayerCodeKey, code}};
  auto answer = co_await Api().Post<std::optional<Wire::AppInviteModel>>(Wire::MirelApiEndpoint.RedeemInvite, fields);
  if (answer.Fail()) co_return Log::Info("The invitation could not be redeemed.");
  if (!answer.Record) co_return Log::Info("Nobody has the code of the invitation.");
  SetConversionUsed();
}

// False for the player's own link, and when that can't be told.
Task<bool> InviteFriendsService::MayRedeem(std::string code) {
  auto& profiles = GetService<ProfileService>();
  if (!profiles.HasCreatedProfile()) co_return true;
  auto fetched = co_await profiles.GetMyProfile();
  co_return fetched.Ok() && profiles.MyProfile()->Code != code;
}

void InviteFriendsService::SetConversionUsed() {
  auto& conversion = GetService<AppsFlyerService>().ConversionData;
  conversion->Used = true;
  Save(Documents(), conversion);
}

}
