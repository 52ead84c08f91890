namespace Quorvin.Scene.OrivelleAdventure.UI;

/// What the journey's first screen shows at the moment.
public sealed record ViewInformation(ViewType ActiveView, string HeaderTitleKey = "OrivelleAdventureTitle", string BgmId = "bgm_159");
