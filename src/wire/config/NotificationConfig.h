#pragma once
#include "platform/data/Guid.h"
#include "platform/time/TimeSpan.h"
#include "wire/Record.h"

namespace Wire {

enum class NotificationTrigger { Unknown, Manual, Timebomb, FixedTime };

struct NotificationChannelModel {
  std::string Id;  // a GUID in lower case
  std::string Name;
  std::string Description;
};
RECORD(NotificationChannelModel, Id, Name, Description)

// A reminder that the game knows by its name. Variants without a title or a body are ignored.
struct NotificationConfigElementMirelConfig {
  Guid Id;
  std::string Identificador;
  bool Enabled = false;
  Guid Channel;
  NotificationTrigger Trigger{};
  TimeSpan TimeToTrigger;
  std::string Title1, Body1;
  std::string Title2, Body2;
  std::string Title3, Body3;
  std::string Data;  // a JSON object as text
};
RECORD(NotificationConfigElementMirelConfig, Id, Identificador, Enabled, Channel, Trigger, TimeToTrigger, Title1, Body1,
       Title2, Body2, Title3, Body3, Data)

// A notification that is completely defined by the server.
struct NotificationBuilderModel {
  Guid Id;
  std::string Identificador;
  bool Enabled = false;
  std::string Channel;
  NotificationTrigger Trigger{};
  Wire::TimeSpan TimeSpan;  // a delay, or the time of day if it is a FixedTime
  int Ocorrencias = 0;      // the number of times that it is shown
  std::string Title;
  std::string Body;
  std::string Data;  // a JSON object as text
};
RECORD(NotificationBuilderModel, Id, Identificador, Enabled, Channel, Trigger, TimeSpan, Ocorrencias, Title, Body, Data)

// Churn notifications are for players who have been away for some days. Aumento is an increase, Historico a player who
// has played before, and Anonimo one who hasn't.
struct NotificationConfigModel {
  std::vector<NotificationChannelModel> Channels;
  std::vector<NotificationBuilderModel> Timebombs;
  std::vector<NotificationBuilderModel> FixedTime;

  NotificationConfigElementMirelConfig AumentoChama;
  NotificationConfigElementMirelConfig AumentoUnlimited;
  NotificationConfigElementMirelConfig ChurnHistoricoChamasD0;
  NotificationConfigElementMirelConfig ChurnUnlimitedD0;
  NotificationConfigElementMirelConfig ChurnHistoricoD1;
  NotificationConfigElementMirelConfig ChurnHistoricoD3;
  NotificationConfigElementMirelConfig ChurnHistoricoChamasD7;
  NotificationConfigElementMirelConfig ChurnUnlimitedD7;
  NotificationConfigElementMirelConfig ChurnAnonimoD0;
  NotificationConfigElementMirelConfig ChurnAnonimoD2;
  NotificationConfigElementMirelConfig ChurnAnonimoD6;
  NotificationConfigElementMirelConfig PiggyBankFull;
};
RECORD(NotificationConfigModel, Channels, Timebombs, FixedTime, AumentoChama, AumentoUnlimited, ChurnHistoricoChamasD0,
       ChurnUnlimitedD0, ChurnHistoricoD1, ChurnHistoricoD3, ChurnHistoricoChamasD7, ChurnUnlimitedD7, ChurnAnonimoD0,
       ChurnAnonimoD2, ChurnAnonimoD6, PiggyBankFull)

}
