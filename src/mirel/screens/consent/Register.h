/*
 * Offers the call that defines the consent overlay.
 */
#pragma once

namespace Mirel::Consent {

void RegisterScenes();

}
