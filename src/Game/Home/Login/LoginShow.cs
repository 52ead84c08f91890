namespace Quorvin.Scene.MyPage;

/// A film, drama or animation that plays once automatically, during a certain time.
public abstract class LoginShow
{
    public int id;
    public string startAt = "", endAt = "";

    public DateTime StartTime => WallPeriod.Start(startAt);
    public DateTime EndTime => WallPeriod.End(endAt);
    public bool InScreening => StartTime <= TimeManager.Now && TimeManager.Now < EndTime;

    /// Saved on this machine.
    public abstract bool Played { get; set; }

    /// Saved under a separate key in the preferences.
    private protected static bool HasMark(string key) => Preferences.HasKey(key);

    private protected static void Mark(string key, bool played)
    {
        Preferences.SetFlag(key, played);
        Preferences.Save();
    }
}
