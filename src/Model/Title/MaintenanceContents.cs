namespace Quorvin.Model;

/// The contents of the maintenance screen.
public static class MaintenanceContents
{
    static readonly PerWorld<int> Seconds = new(() => 0);
    static readonly PerWorld<string?> Text = new(() => null);
    static readonly PerWorld<DateTime> End = new(() => default);

    /// Seconds until the next automatic retry.
    public static int RetryTimer
    {
        get => Seconds.Value;
        set => (Seconds.Value, End.Value) = (value, TimeManager.Now.AddSeconds(value));
    }

    /// The default date when it is unknown.
    public static DateTime EndTime => End.Value;

    public static string Message
    {
        get => Text.Value ?? Localize.I.Get("MaintenanceUntilUnknown");
        set => Text.Value = value;
    }
}
