namespace Quorvin.Scene.MyPage;

/// Tells of what is free, the day's scout or the dream nine, or else of a new theme, and counts the tickets.
public sealed class ScoutButton : Component
{
    [Layout] readonly SceneObject free = null!, tag = null!;
    [Layout] readonly CountPopupBalloon badge = null!;

    /// A full roster has to make room before the next match, and nobody is advised to fill it more.
    public static bool HasRoom => Player.Character.CanGetCharacter(Player.User.User?.characterCapacity ?? 0);

    /// On the first evening everybody wants to play.
    public static bool IsFirstToday => HasRoom && Icon?.displayFreeGachaIcon == true && Player.User.User is { loginDaysCount: > 1 };

    /// The dream nine wait a tap further.
    public static bool IsAnyFree => Icon?.displayFreeGachaIcon == true || FromSecondDay.HasCome && AssortmentOrderPart.Left > 0;

    /// Where somebody joins for nothing, or null. Whoever comes may make a training needless, so that comes before all that costs something.
    public static string? FreePlace => !HasRoom ? null : IsFirstToday || Icon?.displayFreeGachaIcon == true && !Player.Mypage.IsNewcomer ? "gacha"
        : FromSecondDay.HasCome && AssortmentOrderPart.Left > 0 ? "assortment" : null;

    public static bool NeedsNoGems => Icon is { displayFreeGachaIcon: true } or { scoutTickets: > 0 };

    static MypageIcon? Icon => Player.Mypage.Data?.mypage?.icon;

    protected override void OnCreated()
    {
        Watch(() => (IsAnyFree, Icon?.displayGachaNewIcon == true), ((bool Free, bool New) shown) =>
        {
            free.Active = shown.Free;
            tag.Active = shown is { Free: false, New: true };
        });
        Watch(() => Icon?.scoutTickets ?? 0, tickets => badge.Count = tickets);
    }
}
