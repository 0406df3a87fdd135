/*
 * Stores a batch of a player's events, and refuses the call if that fails.
 */
#include "server/handlers/Analytics.h"

#include "server/store/Analytics.h"

namespace Server {

Reply<> TrackEvents(Call& call, const Player& player, const EventBatch& batch) {
  if (!call.Events.Add(player.Id, batch.Eventos)) return Refuse("The events could not be stored");
  return {};
}

}
