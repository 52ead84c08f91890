using Quorvin.Dirarorev;
using Quorvin.Model.Master;
using Quorvin.TownMap;
using Quorvin.TownMap.Data;

namespace Quorvin.Scene.MyPage;

/// Tells at the door to the town that the train runs, or else that somebody waits there with an errand that the player doesn't know yet.
public sealed class TownMapButton : Component
{
    const string Street = "ui/backgrounds/shopping-street";

    [Layout] readonly SceneObject balloon = null!, limitedBalloon = null!, pace = null!;
    [Layout] readonly Image picture = null!;
    [Layout] readonly Text note = null!;

    protected override void OnCreated()
    {
        // Its days are short: there it may be morning while it is night at home. So the door has the sky of the town.
        Watch(() => CharacterAllocator.CurrentTimePeriod, time =>
        {
            note.Value = Localize.I.Format("HomeTownTime", time.Title);
            picture.Picture = InSeason.Of(Picture.Find(time.Light == CommonDef.BackgroundTimeSlot.Sunset ? $"{Street}.evening" : Street));
        });
        Watch(() => CharacterAllocator.CurrentTimePeriod != CharacterAllocator.TimeAtHome, differs => pace.Active = differs);
        Watch(() => QuestOracle.GetNowStep(), ShowBalloons);
    }

    // They change with the time of the day, and with every errand.
    void ShowBalloons(IReadOnlyList<QuestStep> steps)
    {
        bool open = TutorialData.GetTutorialFinished();
        limitedBalloon.Active = open && LimitedRelationshipLibrary.LimitedSpotAccessible();
        balloon.Active = open && !limitedBalloon.Active
            && steps.Any(step => step is { SecretStep: false, StartStep: true } && Player.Quest.GetById(step.questId) is { Repeats: false });
    }
}
