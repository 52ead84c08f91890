using Quorvin.Dirarorev;

namespace Quorvin.Card;

/// Shows the place beside it in the light of the hour.
public sealed class PlaceByHour : Component
{
    protected override void OnCreated()
    {
        Show(CardPlace.Now);
        Watch(() => CardPlace.Now, Show);
    }

    void Show(CommonDef.BackgroundTimeSlot time) => Get<SimpleBGController>()!.SetTimeSlot(time);
}
