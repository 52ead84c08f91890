using Quorvin.Characters;
using Quorvin.TownMap;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Card;

/// Where the girl of a card stands, and how she stands there at a time of the day.
public static class CardPlace
{
    const string Anywhere = "school-ground";

    /// Outside the town, which has a clock of its own.
    public static BackgroundTimeSlot Now => Tutorial.StoryLight.Now ?? CharacterAllocator.TimeAtHome switch
    {
        TimePeriod.AfterSchool => BackgroundTimeSlot.Night,
        var time => time.Light,
    };

    public static string Of(int imageId) => Master.Character.Get(imageId) is { } card && CardScenes.I.SceneOf(card.groupId) is { } scene
        ? scene.Place : Anywhere;

    /// Lively until practice ends, then in her own way.
    public static Shot Dress(Shot shot) => CharacterAllocator.TimeAtHome switch
    {
        TimePeriod.Morning => shot with { Pose = "wave", Expression = "laugh" },
        <= TimePeriod.InPractice => shot with { Pose = "cheer" },
        _ => shot,
    };
}
