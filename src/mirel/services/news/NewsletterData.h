#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Wire {
struct NewsMessageListModel;
}

namespace Mirel::News {

struct NewsletterData {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Newsletter.NewsletterData";

  bool UpdateLastRead(DateTime);  // returns false if the player had already read that far

  Guid Id;
  DateTime LatestNewsReadDate;
};
BOOST_DESCRIBE_STRUCT(NewsletterData, (), (Id, LatestNewsReadDate))

DateTime LatestItemDate(const Wire::NewsMessageListModel&);  // the earliest possible date if there is no news

}
