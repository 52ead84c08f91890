/*
 * Registers three scenes under place names before the first scene, each with the call that opens
 * it; only growthmission opens additively.
 */
using Quorvin.Scene.CampaignMission;

namespace Quorvin;

static class MissionPlaces
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("mission", _ => CampaignMissionScene.ChangeScene()));
        Places.Add(new("growthmission", _ => GrowthMissionScene.ChangeScene(option: SceneOption.Additive)));
        Places.Add(new("trophy", _ => TrophyScene.ChangeScene()));
    }
}
