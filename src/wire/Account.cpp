/*
 * Invokes IN_JSON for each record that Account.h declares, including the two that extend
 * LinkedNetworksModel.
 */
#include "wire/Account.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(LinkedNetworksModel)
IN_JSON(PlayerRegisterModel)
IN_JSON(PlayerRefreshModel)
IN_JSON(PlayerOnConflictModel)
IN_JSON(PlayerSocialConnectModel)
IN_JSON(PlayerActionResponse)
IN_JSON(PlayerTesteAbGrupo)
IN_JSON(PlayerAbTestModel)
IN_JSON(ConsentModel)

}
