namespace Quorvin.Dialog;

/// Chooses how the trophies are sorted. Answers only when the player has changed the order.
public sealed class TrophySortingDialog : DialogBase<TrophySortingDialog, TrophyCommon.SortingType, TrophyCommon.SortingType>
{
    [Layout] readonly Toggle awardedDate = null!, rarity = null!;
    [Layout] readonly Button cancelButton = null!, okButton = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        okButton.OnOneClick(() => Close(rarity.IsOn ? TrophyCommon.SortingType.Rarity : TrophyCommon.SortingType.AwardedDate));
    }

    public override void Show(TrophyCommon.SortingType current) => (current == TrophyCommon.SortingType.Rarity ? rarity : awardedDate).IsOn = true;
}
