using Quorvin.Scene.MatchSetting;

namespace Quorvin.Scene;

// The settings for pausing and for the display of the match, as stored by the menu.
public sealed partial class MatchConfirmationScene
{
    [Layout] readonly MatchSettingMenu settingMenu = null!;
}
