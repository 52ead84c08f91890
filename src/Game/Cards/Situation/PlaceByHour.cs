using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// Lights the place beside it for the current time of day.
public sealed class PlaceByHour : Component
{
    /// The time of day that a story has just set.
    [Layout] readonly CommonDef.BackgroundTimeSlot told;

    protected override void OnCreated()
    {
        if (told != CommonDef.BackgroundTimeSlot.Unknown)
        {
            Show(told);
            return;
        }
        Show(CardPlace.Now);
        Watch(() => CardPlace.Now, Show);
    }

    void Show(CommonDef.BackgroundTimeSlot time) => Get<SimpleBGController>()!.SetTimeSlot(time);
}
