#include "platform/device/Attribution.h"

#include <nlohmann/json.hpp>
#include <ranges>

#include "platform/data/Encoding.h"
#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"
#include "platform/text/Utf.h"

namespace Platform {

namespace {

StandIn AttributionData("attribution-data"), InviteLink("invite-link");

// For example, ".../7K4Q92#top" gives "code=7K4Q92", and ".../join?code=7K4Q92&from=chat" gives
// "code=7K4Q92&from=chat".
std::string QueryOf(std::string_view link) {
  link = link.substr(0, link.find('#'));
  if (link.contains('?')) return std::string(link.substr(link.find('?') + 1));
  return "code=" + std::string(link.substr(link.rfind('/') + 1));
}

std::string ParametersOf(std::string_view link) {
  auto decode = [](std::string_view text) { return DecodeUtf8(PercentDecode(text)); };
  auto query = QueryOf(link);
  auto parameters = nlohmann::json::object();
  // The query is split before it is decoded, so an encoded "%26" or "%3D" stays part of its name
  // or value. A piece without "=" is left out, and a repeated name keeps its last value.
  for (auto piece : std::views::split(query, '&')) {
    std::string_view pair(piece.begin(), piece.end());
    auto equals = pair.find('=');
    if (equals != pair.npos) parameters[decode(pair.substr(0, equals))] = decode(pair.substr(equals + 1));
  }
  return parameters.dump();
}

}

Attribution& Attribution::Current() { return Engine::Current().Only<Attribution>(); }

void Attribution::Start(std::string customerId) {
  CustomerId = std::move(customerId);
  if (!std::exchange(started_, true)) Tell(&OnConversionData, startLink_).Detach();
}

void Attribution::Open(std::string link) {
  if (started_) return Tell(&OnAppOpenAttribution, std::move(link)).Detach();
  startLink_ = std::move(link);
}

Task<> Attribution::Tell(const Signal<const Answer&>* listeners, std::string link) {
  bool known = co_await AttributionData.Answer() == Outcome::Ok;
  listeners->Emit(known ? Answer(ParametersOf(link)) : std::unexpected("The link could not be looked up."));
}

Task<Attribution::Answer> Attribution::MakeLink(std::string landingUrl, LinkParameters parameters) {
  if (co_await InviteLink.Answer() != Outcome::Ok) co_return std::unexpected("The link could not be made.");
  // The code takes the place of what follows the last slash, so ".../join" becomes ".../7K4Q92".
  // It must be read before `parameters` is moved into Links.
  auto code = std::ranges::find(parameters, "code", &LinkParameters::value_type::first);
  if (code != parameters.end())
    landingUrl.replace(landingUrl.rfind('/') + 1, landingUrl.npos, PercentEncode(code->second));
  Links.Add(std::move(parameters));
  co_return landingUrl;
}

}
