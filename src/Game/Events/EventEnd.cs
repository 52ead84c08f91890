namespace Quorvin.Scene;

/// Until when something is on, as one says it today.
public static class EventEnd
{
    public static string Until(DateTime end) =>
        Localize.I.Format((end.Date - TimeManager.Now.Date).Days switch { 0 => "EventUntilToday", 1 => "EventUntilTomorrow", _ => "EventUntil" }, end);
}
