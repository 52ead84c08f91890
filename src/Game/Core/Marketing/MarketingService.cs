namespace Quorvin;

/// Reports what players do. Nothing leaves this machine.
public static class MarketingService
{
    public static void TrackEvent(string name) => Log.Info($"[Marketing] {name}");
}
