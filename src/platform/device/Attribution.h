#pragma once
#include <expected>
#include <map>
#include <string>
#include <vector>

#include "platform/device/Journal.h"
#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Platform {

using LinkParameters = std::vector<std::pair<std::string, std::string>>;

// Stands in for a service that knows which link brought a player. Nothing leaves the machine: an invitation's link ends
// with the code of the friend who sent it, such as https://mirel.example/7K4Q92. Older ones say "?code=7K4Q92".
//
//   stand-in            fail, refuse
//   attribution-data    an error in place of a link's parameters
//   invite-link         no link
class Attribution : public Object {
public:
  using Answer = std::expected<std::string, std::string>;  // the error says why there is no answer
  using Values = std::map<std::string, std::string>;
  struct Event {
    std::string Name;
    Values Parameters;
  };
  struct AdRevenue {
    std::string Network, Currency;
    double Revenue = 0;
    Values Parameters;
  };

  static Attribution& Current();

  void Start(std::string customerId);
  // Called when the player has followed this link. Before Start the link counts as a conversion, later as an opening.
  void Open(std::string link);
  Task<Answer> MakeLink(std::string landingUrl, LinkParameters);

  // Opens a window in which another player of this computer follows the link. Returns false if the player has one open.
  std::function<bool(const std::string& player, const std::string& link)> OpenWindow;

  // The answer is a JSON object with the link's parameters. A start without a link is a conversion without any.
  Signal<const Answer&> OnConversionData, OnAppOpenAttribution;

  std::string CustomerId;
  Journal<Event> Events;
  Journal<AdRevenue> AdRevenues;
  Journal<LinkParameters> Links;  // what is known of the links that were made

private:
  Task<> Tell(const Signal<const Answer&>* listeners, std::string link);

  bool started_ = false;
  std::string startLink_;
};

}
