using Quorvin.Tutorial;

namespace Quorvin;

static class ScoutingPlace
{
    /// The lesson points to the door.
    static bool IsFirstVisit => TutorialData.IsTutorialProgress(TutorialProgress.TutorialGatcha);

    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter()
    {
        Places.Add(new("gacha", path => ScoutTopScene.ChangeScene(new(path.Int(1)))) { IsOpen = () => TutorialData.GetTutorialFinished() || IsFirstVisit });
        Places.Add(new("assortment", _ => AssortmentTopScene.ChangeScene()) { IsOpen = () => AssortmentOrderPart.InSchedule });
    }
}
