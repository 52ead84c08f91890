using Quorvin.TownMap;
using Quorvin.TownMap.Data;

namespace Quorvin.Scene.MyPage;

/// Tells at the door to the town that the train runs.
public sealed class TownMapButton : Component
{
    [Layout] readonly SceneObject train = null!;

    // It changes with the time of the day, and with every errand.
    protected override void OnCreated() =>
        Watch(() => QuestOracle.GetNowStep(), _ => train.Active = TutorialData.GetTutorialFinished() && LimitedRelationshipLibrary.LimitedSpotAccessible());
}
