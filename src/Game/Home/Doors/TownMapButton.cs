using Quorvin.TownMap;
using Quorvin.TownMap.Data;

namespace Quorvin.Scene.MyPage;

/// Tells at the door to the town that somebody there needs help, or that the train runs.
public sealed class TownMapButton : Component
{
    [Layout] readonly SceneObject balloon = null!, limitedBalloon = null!;

    // They change with the time of the day, and with every errand.
    protected override void OnCreated() => Watch(() => QuestOracle.GetNowStep(), _ => SetBalloonActive());

    void SetBalloonActive()
    {
        bool open = TutorialData.GetTutorialFinished();
        limitedBalloon.Active = open && LimitedRelationshipLibrary.LimitedSpotAccessible();
        balloon.Active = open && !limitedBalloon.Active && QuestOracle.GetNowStep().Any(step => step is { SecretStep: false, StartStep: true });
    }
}
