namespace Quorvin.Scene.MyPage;

/// Announces free scouting or the free dream nine, or else a new theme, and shows the number of tickets.
public sealed class ScoutButton : Component
{
    [Layout] readonly SceneObject free = null!, tag = null!;
    [Layout] readonly CountPopupBalloon badge = null!;

    /// A full roster has to make room before the next match, so no scouting is suggested.
    public static bool HasRoom => Player.Character.CanGetCharacter(Player.User.User?.characterCapacity ?? 0);

    /// On the first evening the player should play first.
    public static bool IsFirstToday => HasRoom && Icon?.displayFreeGachaIcon == true && Player.User.User is { loginDaysCount: > 1 };

    /// The free dream nine are one screen further away.
    public static bool IsAnyFree => Icon?.displayFreeGachaIcon == true || FromSecondDay.HasCome && AssortmentOrderPart.Left > 0;

    /// The place where a new member is free, or null. It comes before suggestions that cost
    /// something, because a new member can make a training unnecessary.
    public static string? FreePlace => !HasRoom ? null : IsFirstToday || Icon?.displayFreeGachaIcon == true && !Player.Mypage.IsNewcomer ? "gacha"
        : FromSecondDay.HasCome && AssortmentOrderPart.Left > 0 ? "assortment" : null;

    public static bool NeedsNoGems => Icon is { displayFreeGachaIcon: true } or { scoutTickets: > 0 };

    /// At least once, for free or with tickets, or ten times with gems.
    public static bool IsAffordable => HasRoom && (NeedsNoGems || Icon is { freeWishes: > 0 } || Player.User.User?.Star >= Gacha.GemsForTen);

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
