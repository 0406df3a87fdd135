#include "platform/device/Attribution.h"

#include <charconv>
#include <nlohmann/json.hpp>
#include <ranges>

#include "platform/data/Encoding.h"
#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"
#include "platform/text/Utf.h"

namespace Platform {

namespace {

StandIn AttributionData("attribution-data"), InviteLink("invite-link");

// A "%" without two hexadecimal digits after it stays as it is.
std::string PercentDecode(std::string_view text) {
  std::string bytes;
  while (!text.empty()) {
    unsigned char byte = 0;
    bool escaped = text[0] == '%' && text.size() >= 3 &&
                   std::from_chars(text.data() + 1, text.data() + 3, byte, 16).ptr == text.data() + 3;
    bytes += escaped ? char(byte) : text[0];
    text.remove_prefix(escaped ? 3 : 1);
  }
  return DecodeUtf8(bytes);
}

std::string QueryOf(std::string_view link) {
  link = link.substr(0, link.find('#'));
  if (link.contains('?')) return std::string(link.substr(link.find('?') + 1));
  return "code=" + std::string(link.substr(link.rfind('/') + 1));
}

std::string ParametersOf(std::string_view link) {
  auto query = QueryOf(link);
  auto parameters = nlohmann::json::object();
  for (auto piece : std::views::split(query, '&')) {
    std::string_view pair(piece.begin(), piece.end());
    auto equals = pair.find('=');
    if (equals != pair.npos) parameters[PercentDecode(pair.substr(0, equals))] = PercentDecode(pair.substr(equals + 1));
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
  auto code = std::ranges::find(parameters, "code", &LinkParameters::value_type::first);
  if (code != parameters.end())
    landingUrl.replace(landingUrl.rfind('/') + 1, landingUrl.npos, PercentEncode(code->second));
  Links.Add(std::move(parameters));
  co_return landingUrl;
}

}
