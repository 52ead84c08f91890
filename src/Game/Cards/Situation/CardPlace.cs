using Quorvin.Characters;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Card;

/// Where the girl of a card stands, and how she stands there at an hour.
public static class CardPlace
{
    const string Anywhere = "school-ground";

    public static BackgroundTimeSlot Now => TimeManager.Now.Hour switch
    {
        >= 5 and < 17 => BackgroundTimeSlot.Daylight,
        17 or 18 => BackgroundTimeSlot.Sunset,
        _ => BackgroundTimeSlot.Night,
    };

    public static string Of(int imageId) => Master.Character.Get(imageId) is { } card && CardScenes.I.SceneOf(card.groupId) is { } scene
        ? scene.Place : Anywhere;

    /// Lively in the morning, thoughtful at night.
    public static Shot Dress(Shot shot) => TimeManager.Now.Hour switch
    {
        >= 5 and < 10 => shot with { Pose = "wave", Expression = "laugh" },
        >= 10 and < 17 => shot with { Pose = "cheer" },
        17 or 18 => shot with { Pose = "rest" },
        _ => shot with { Pose = "folded" },
    };
}
