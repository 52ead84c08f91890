using Quorvin.Characters;
using Quorvin.TownMap;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Card;

/// Where the girl of a card stands, and how she stands there at a time of the day.
public static class CardPlace
{
    const string Anywhere = "school-ground";

    /// As in town: there is one time of the day for the whole game.
    public static BackgroundTimeSlot Now => CharacterAllocator.CurrentTimePeriod.Light;

    public static string Of(int imageId) => Master.Character.Get(imageId) is { } card && CardScenes.I.SceneOf(card.groupId) is { } scene
        ? scene.Place : Anywhere;

    /// Lively in the morning, calm on the way home.
    public static Shot Dress(Shot shot) => CharacterAllocator.CurrentTimePeriod switch
    {
        TimePeriod.Morning => shot with { Pose = "wave", Expression = "laugh" },
        <= TimePeriod.InPractice => shot with { Pose = "cheer" },
        TimePeriod.AfterPractice => shot with { Pose = "rest" },
        _ => shot with { Pose = "folded" },
    };
}
