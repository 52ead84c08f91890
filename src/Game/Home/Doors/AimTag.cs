namespace Quorvin.Scene.MyPage;

/// Says what is best done first today, and leads there.
public sealed class AimTag : Component
{
    [Layout] readonly Text label = null!;

    public void Show(Aim? aim)
    {
        Object.Active = false;
        if (aim == null) return;
        Get<Door>()!.Place = aim.place;
        label.Value = Localize.I.Format("AimFirst", Localize.I.Format($"Aim{aim.kind}", WhatIsMissing(aim), TimeUtil.FromUnixTime(aim.endAt)));
        Object.Active = true;
    }

    static object WhatIsMissing(Aim aim) => aim.endAt == 0 ? aim.number
        // What ends at dawn ends with the day before.
        : Localize.I.Get(TimeManager.ToGameDate(TimeUtil.FromUnixTime(aim.endAt - 1)) == TimeManager.ToGameDate(TimeManager.Now) ? "AimToday" : "AimTomorrow");
}
