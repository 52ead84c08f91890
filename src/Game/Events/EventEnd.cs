namespace Quorvin.Scene;

/// The end of an event in everyday words, relative to today.
public static class EventEnd
{
    public static string Until(DateTime end) =>
        Localize.I.Format((end.Date - TimeManager.Now.Date).Days switch { 0 => "EventUntilToday", 1 => "EventUntilTomorrow", _ => "EventUntil" }, end);
}
