/*
 * Moves the reading date forward but never back, so an older or equal date returns false and needs
 * no saving.
 */
#include "mirel/services/news/NewsletterData.h"

#include "wire/Content.h"

namespace Mirel::News {

bool NewsletterData::UpdateLastRead(DateTime date) {
  if (date <= LatestNewsReadDate) return false;
  LatestNewsReadDate = date;
  return true;
}

DateTime LatestItemDate(const Wire::NewsMessageListModel& list) {
  // Relies on the list having its newest item first.
  return list.News.empty() ? DateTime::MinValue : list.News.front().ReleaseDate;
}

}
