using Quorvin.Card;
using static Quorvin.Dirarorev.CommonDef;

namespace Quorvin.TownMap;

/// The light in town: that of home, unless an errand holds the time.
public static class TownSky
{
    public static BackgroundTimeSlot Now => CharacterAllocator.TimeOfErrand?.Light ?? CardPlace.Now;

    /// By night a map would only be dark.
    public static BackgroundTimeSlot OfMap => Now == BackgroundTimeSlot.Night ? BackgroundTimeSlot.Sunset : Now;
}
