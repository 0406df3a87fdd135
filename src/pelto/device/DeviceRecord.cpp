/*
 * Finds the retention milestones that were passed since the last check.
 */
#include "pelto/device/DeviceRecord.h"

namespace Pelto {

std::vector<int> DeviceAnalytics::VerificaDiasParaEvento(const Device& device) {
  int today = device.CohortDay(), before = std::exchange(LastRetentionDay, today);
  std::vector<int> reached;
  // The lower bound is exclusive and the upper one inclusive: with 5 before and 31 today, 7 and 30
  // are returned, and a second call that day returns nothing.
  for (int day : DiasParaEventosDeRetencao)
    if (before < day && day <= today) reached.push_back(day);
  return reached;
}

}
