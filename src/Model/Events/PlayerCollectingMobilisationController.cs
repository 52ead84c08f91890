namespace Quorvin.Model;

public class PlayerCollectingMobilisationController : PlayerModelController<PlayerCollectingMobilisation>
{
    public CollectingMobilisation? Current => Data?.collectingMobilisation;

    /// The server represents "no event" by one without an id.
    public override void Set(PlayerCollectingMobilisation? data, bool forceNotify = false)
    {
        if (data?.collectingMobilisation is { id: > 0 }) base.Set(data, forceNotify);
        else if (Data != null) Data.collectingMobilisation = null;
    }
}
