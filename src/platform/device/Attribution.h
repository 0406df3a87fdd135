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

// Stands in for a service that knows which link brought a player. Nothing leaves the machine.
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

  // The answer is a JSON object with the link's parameters. A start without a link is a conversion without any.
  Signal<const Answer&> OnConversionData, OnAppOpenAttribution;

  std::string CustomerId;
  Journal<Event> Events;
  Journal<AdRevenue> AdRevenues;

private:
  Task<> Tell(const Signal<const Answer&>* listeners, std::string link);

  bool started_ = false;
  std::string startLink_;
};

}
