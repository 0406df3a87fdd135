#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Social.h"

namespace Mirel::Social {

using BaseProfile = Wire::BasicProfileModel;
using OtherBaseProfile = Wire::OtherBasicProfileModel;
using FullProfile = Wire::FullProfileModel;
using FullOtherProfile = Wire::FullOtherProfileModel;
using ProfileList = std::vector<OtherBaseProfile>;
using ProfileUpdateResponse = Wire::ProfileUsernameUpdateResponseModel;
using AvatarProduct = Wire::AvatarProductModel;
using Post = Wire::PostModel;

// A shortened name ends with "...".
std::string GetLimitedUsername(const BaseProfile&, int characterLimit);

// Returns "@name". A limit of 0 means no limit.
std::string GetArrobaUsername(const BaseProfile&, int characterLimit = 0);

}
