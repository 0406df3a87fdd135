#pragma once
#include "platform/time/DateTimeOffset.h"
#include "wire/Missions.h"

namespace Wire {

// The id of a network that isn't linked is empty.
struct LinkedNetworksModel {
  std::string FacebookId;
  std::string AppleId;
  std::string GooglePlayGamesId;
  std::string GoogleSignInId;
};
RECORD(LinkedNetworksModel, FacebookId, AppleId, GooglePlayGamesId, GoogleSignInId)

struct PlayerRegisterModel {
  Guid Id;
  Guid Token;  // gives access to the account; must never be logged
  DateTimeOffset LastAction;
  DateTime DateCreated;
};
RECORD(PlayerRegisterModel, Id, Token, LastAction, DateCreated)

struct PlayerRefreshModel : LinkedNetworksModel {
  Guid Id;
};
RECORD_FROM(LinkedNetworksModel, PlayerRefreshModel, Id)

struct PlayerOnConflictModel : LinkedNetworksModel {
  Guid Id;
  Guid Token;
  DateTime LastAction;
  DateTime DateCreated;
  int PuzzlesSolved = 0;
  int ChamaStreak = 0;
  int Coins = 0;
  int Level = 0;
  bool ShouldRecover = false;  // if true, the game must switch to that account
  std::string NameOfCaller;    // the name that opens the caller's own account again; empty if it has none
};
RECORD_FROM(LinkedNetworksModel, PlayerOnConflictModel, Id, Token, LastAction, DateCreated, PuzzlesSolved, ChamaStreak,
            Coins, Level, ShouldRecover, NameOfCaller)

struct PlayerSocialConnectModel {
  std::optional<PlayerOnConflictModel> Conflict;
};
RECORD(PlayerSocialConnectModel, Conflict)

struct PlayerActionResponse {
  PlayerBadgeModel PlayerBadge;
};
RECORD(PlayerActionResponse, PlayerBadge)

struct PlayerTesteAbGrupo {
  std::string Identificador;
  std::string Nome;
  int Numero = 0;
};
RECORD(PlayerTesteAbGrupo, Identificador, Nome, Numero)

struct PlayerAbTestModel {
  std::vector<PlayerTesteAbGrupo> Grupos;
};
RECORD(PlayerAbTestModel, Grupos)

struct ConsentModel {
  bool Show = false;
  std::string ConsentUrl;        // the page that a new player reads
  std::string ConsentUrlUpdate;  // the page that a player with an account reads
  std::string TermsOfServiceUrl;
  std::string PrivacyPolicyUrl;
};
RECORD(ConsentModel, Show, ConsentUrl, ConsentUrlUpdate, TermsOfServiceUrl, PrivacyPolicyUrl)

}
