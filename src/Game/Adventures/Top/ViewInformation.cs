namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The current view of the journey's first screen.
public sealed record ViewInformation(ViewType ActiveView, string HeaderTitleKey = "OrivelleAdventureTitle", string BgmId = "bgm_159");
