namespace Quorvin.Scene.MyPage;

/// Says what is worth doing today, and leads there.
public sealed class AimTag : Component
{
    [Layout] readonly Text label = null!;

    /// <param name="isFirst">There is nothing better to begin with.</param>
    public void Show(Aim? aim, bool isFirst)
    {
        Object.Active = false;
        if (aim == null) return;
        Get<Door>()!.Place = aim.place;
        string words = Localize.I.Format($"Aim{aim.kind}", WhatIsMissing(aim), TimeUtil.FromUnixTime(aim.endAt));
        label.Value = isFirst ? Localize.I.Format("AimFirst", words) : words;
        Object.Active = true;
    }

    static object WhatIsMissing(Aim aim) => aim.endAt == 0 ? aim.number
        // What ends at dawn ends with the day before.
        : Localize.I.Get(TimeManager.ToGameDate(TimeUtil.FromUnixTime(aim.endAt - 1)) == TimeManager.ToGameDate(TimeManager.Now) ? "AimToday" : "AimTomorrow");
}
