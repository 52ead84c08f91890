using Quorvin.Scene.MatchSetting;

namespace Quorvin.Scene;

// How the match will stop and look. It reads what the menu has stored.
public sealed partial class MatchConfirmationScene
{
    [Layout] readonly MatchSettingMenu settingMenu = null!;
}
