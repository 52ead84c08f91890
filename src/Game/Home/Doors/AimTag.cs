namespace Quorvin.Scene.MyPage;

/// Suggests the step that helps most to win the next match. A press does it or leads there.
public sealed class AimTag : Component
{
    [Layout] readonly Text label = null!;

    Action? act;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => act?.Invoke());

    /// <param name="deed">Runs the suggested step directly, where no other screen is needed.</param>
    public void Show(Aim? aim, Action? deed)
    {
        Object.Active = false;
        if (aim == null) return;
        act = deed ?? (() => SceneUtility.ChangeSceneByPath(aim.place));
        string words = aim.Girl is { } girl
            ? Localize.I.Format($"Aim{aim.kind}", Player.Team.NameOf(girl, girl.ProfileMaster?.CardName), aim.number)
            : Localize.I.Format($"Aim{aim.kind}",
                aim.kind == Aim.Kind.ReadyForRival ? Player.Mypage.Data!.mypage!.goal!.SchoolName : WhatIsMissing(aim), TimeUtil.FromUnixTime(aim.endAt));
        // Other suggestions for the day don't help to win that match, so they have a different label.
        label.Value = aim.kind != Aim.Kind.Debut && !aim.LeadsToMatch ? Localize.I.Format("AimTip", words) : words;
        Object.Active = true;
    }

    static object WhatIsMissing(Aim aim) => aim.endAt == 0 ? aim.number
        // A date at dawn belongs to the day before.
        : Localize.I.Get(TimeManager.ToGameDate(TimeUtil.FromUnixTime(aim.endAt - 1)) == TimeManager.ToGameDate(TimeManager.Now) ? "AimToday" : "AimTomorrow");
}
