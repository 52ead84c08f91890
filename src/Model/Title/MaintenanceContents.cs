namespace Quorvin.Model;

/// What the maintenance screen shows.
public static class MaintenanceContents
{
    static readonly PerWorld<int> Seconds = new(() => 0);
    static readonly PerWorld<string?> Text = new(() => null);
    static readonly PerWorld<DateTime> End = new(() => default);

    /// Seconds until the game may ask again.
    public static int RetryTimer
    {
        get => Seconds.Value;
        set => (Seconds.Value, End.Value) = (value, TimeManager.Now.AddSeconds(value));
    }

    /// The default date while nobody knows.
    public static DateTime EndTime => End.Value;

    public static string Message
    {
        get => Text.Value ?? Localize.I.Get("MaintenanceUntilUnknown");
        set => Text.Value = value;
    }
}
