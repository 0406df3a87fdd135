#pragma once

namespace Wire {

// The steps of the game that can fail without a call of their own. Their numbers lie between those of the calls.
enum class MirelSupportCode {
  Unknown = 1000,
  GetConsentUrl = 1012,
  GetConsentUpdateUrl = 1013,
  SettingsManageDataUrl = 1015,
  FirebaseInit = 1016,
  FlameGet = 1062,
  PiggyBankGet = 1098,
  Idfa = 1104,
  WordDictionaryGet = 1110,
  ConversionSchemaGet = 1111,
  GoalCustomizationGet = 1126,
  WordDictionary = 1127,
  CmpGet = 1135,
  TransferAllNetworks = 1141,
  LoadingShop = 1156,
};

}
