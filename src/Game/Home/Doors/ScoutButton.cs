namespace Quorvin.Scene.MyPage;

/// Tells of the day's free scout, or else of a new theme, and counts the tickets.
public sealed class ScoutButton : Component
{
    [Layout] readonly SceneObject free = null!, tag = null!;
    [Layout] readonly CountPopupBalloon badge = null!;

    /// On the first evening everybody wants to play.
    public static bool IsFirstToday => Icon?.displayFreeGachaIcon == true && Player.User.User is { loginDaysCount: > 1 };

    public static bool NeedsNoGems => IsFirstToday || Icon?.scoutTickets > 0;

    static MypageIcon? Icon => Player.Mypage.Data?.mypage?.icon;

    protected override void OnCreated()
    {
        Watch(() => (Icon?.displayFreeGachaIcon == true, Icon?.displayGachaNewIcon == true), ((bool Free, bool New) shown) =>
        {
            free.Active = shown.Free;
            tag.Active = shown is { Free: false, New: true };
        });
        Watch(() => Icon?.scoutTickets ?? 0, tickets => badge.Count = tickets);
    }
}
