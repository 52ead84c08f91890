using Quorvin.Model.Master;
using Quorvin.TownMap;
using Quorvin.TownMap.Data;

namespace Quorvin.Scene.MyPage;

/// Says at the door to the town that the train is running, or else that there is a new errand.
public sealed class TownMapButton : Component
{
    [Layout] readonly SceneObject balloon = null!, limitedBalloon = null!;

    protected override void OnCreated() => WatchNowAndThen(() => QuestOracle.GetNowStep(), ShowBalloons);

    // The balloons depend on the time of day, and change with every errand.
    void ShowBalloons(IReadOnlyList<QuestStep> steps)
    {
        limitedBalloon.Active = LimitedRelationshipLibrary.LimitedSpotAccessible();
        balloon.Active = !limitedBalloon.Active
            && steps.Any(step => step is { SecretStep: false, StartStep: true } && Player.Quest.GetById(step.questId) is { Repeats: false });
    }
}
