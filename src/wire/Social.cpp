/*
 * Compiles the JSON descriptions of profiles, avatars, invitations and posts. A derived profile is
 * checked for its own members only; its base has a check of its own.
 */
#include "wire/Social.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(BasicProfileModel)
IN_JSON(OtherBasicProfileModel)
IN_JSON(OtherBasicProfileListModel)
IN_JSON(ProfileStatsModel)
IN_JSON(ProfileGameModeStatsModel)
IN_JSON(PlayerProfileStatsModel)
IN_JSON(FullProfileModel)
IN_JSON(FullOtherProfileModel)
IN_JSON(ProfileUsernameUpdateResponseModel)
IN_JSON(AvatarProductModel)
IN_JSON(FacebookOptionModel)
IN_JSON(AvatarProductListModel)
IN_JSON(AppInviteModel)
IN_JSON(PostModel)
IN_JSON(FeedModel)
IN_JSON(LikeResultModel)

}
