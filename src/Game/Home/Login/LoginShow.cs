namespace Quorvin.Scene.MyPage;

/// Something that plays once by itself, while its time lasts.
public abstract class LoginShow
{
    public int id;
    public string startAt = "", endAt = "";

    public DateTime StartTime => WallPeriod.Start(startAt);
    public DateTime EndTime => WallPeriod.End(endAt);
    public bool InScreening => StartTime <= TimeManager.Now && TimeManager.Now < EndTime;

    /// Remembered on this machine.
    public abstract bool Played { get; set; }

    /// Under a name of its own among the preferences.
    private protected static bool HasMark(string key) => Preferences.HasKey(key);

    private protected static void Mark(string key, bool played)
    {
        Preferences.SetFlag(key, played);
        Preferences.Save();
    }
}
