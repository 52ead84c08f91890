using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// Shows the place beside it in the light of the hour.
public sealed class PlaceByHour : Component
{
    /// Where a story has just told what time it is.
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
