using Quorvin.Characters;
using Quorvin.Match;
using Quorvin.TownMap;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Card;

/// Where the girl of a card stands, and her pose for the time of day.
public static class CardPlace
{
    const string Anywhere = "school-ground";

    /// Uses the player's own clock.
    public static BackgroundTimeSlot Now => Tutorial.StoryLight.Now ?? CharacterAllocator.TimeAtHome switch
    {
        TimePeriod.AfterSchool => BackgroundTimeSlot.Night,
        var time => time.Light,
    };

    /// In town all girls share the same time of day, unless an errand sets its own.
    public static BackgroundTimeSlot InTown => CharacterAllocator.MinutesLeft == null ? CharacterAllocator.CurrentTimePeriod.Light : Now;

    public static string Of(int imageId) => Master.Character.Get(imageId) is { } card && CardScenes.I.SceneOf(card.groupId) is { } scene
        ? scene.Place : Anywhere;

    /// She makes a gesture of her own until practice ends, then stands at ease.
    public static Shot Dress(Shot shot) => CharacterAllocator.TimeAtHome switch
    {
        TimePeriod.Morning => shot with { Pose = Bearing.GestureOf(shot.Person), Expression = "laugh" },
        <= TimePeriod.InPractice => shot with { Pose = Bearing.GestureOf(shot.Person) },
        _ => shot,
    };
}
