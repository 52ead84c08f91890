using Quorvin.Characters;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.Card;

/// Where the girl of a card stands, and how she stands there at an hour.
public static class CardPlace
{
    // By the element of the card, which is the last digit of its background.
    static readonly string[] Places = ["school-ground", "school-ground", "corridor", "stadium", "clubroom"];

    public static BackgroundTimeSlot Now => TimeManager.Now.Hour switch
    {
        >= 5 and < 17 => BackgroundTimeSlot.Daylight,
        17 or 18 => BackgroundTimeSlot.Sunset,
        _ => BackgroundTimeSlot.Night,
    };

    public static string Of(int backgroundImageId) => Places.ElementAtOrDefault(backgroundImageId % 10) ?? Places[0];

    /// Lively in the morning, thoughtful at night.
    public static Shot Dress(Shot shot) => TimeManager.Now.Hour switch
    {
        >= 5 and < 10 => shot with { Pose = "wave", Expression = "laugh" },
        >= 10 and < 17 => shot with { Pose = "cheer" },
        17 or 18 => shot with { Pose = "rest" },
        _ => shot with { Pose = "folded" },
    };
}
