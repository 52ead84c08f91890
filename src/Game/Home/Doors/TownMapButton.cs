using Quorvin.Model.Master;
using Quorvin.TownMap;
using Quorvin.TownMap.Data;

namespace Quorvin.Scene.MyPage;

/// Tells at the door to the town that the train runs, or else that somebody waits there with an errand that the player doesn't know yet.
public sealed class TownMapButton : Component
{
    [Layout] readonly SceneObject balloon = null!, limitedBalloon = null!;

    protected override void OnCreated() => WatchNowAndThen(() => QuestOracle.GetNowStep(), ShowBalloons);

    // They change with the time of the day, and with every errand.
    void ShowBalloons(IReadOnlyList<QuestStep> steps)
    {
        limitedBalloon.Active = LimitedRelationshipLibrary.LimitedSpotAccessible();
        balloon.Active = !limitedBalloon.Active
            && steps.Any(step => step is { SecretStep: false, StartStep: true } && Player.Quest.GetById(step.questId) is { Repeats: false });
    }
}
