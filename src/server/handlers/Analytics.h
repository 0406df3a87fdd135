/*
 * Declares the call that stores a player's events, and the batch in which they arrive.
 */
#pragma once
#include "server/api/Call.h"
#include "server/api/Reply.h"
#include "server/store/Player.h"
#include "wire/api/AnalyticsEvent.h"

namespace Server {

struct EventBatch {
  std::vector<Wire::AnalyticsEvent> Eventos;
};
BOOST_DESCRIBE_STRUCT(EventBatch, (), (Eventos))

Reply<> TrackEvents(Call&, const Player&, const EventBatch&);

}
