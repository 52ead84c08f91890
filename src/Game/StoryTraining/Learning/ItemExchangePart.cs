/*
 * Lets the player step the number of exchanges of one item up and down, holding it in Count until
 * ApplyContext writes it to the item. Setup must come first, since Renew and ConsumedResource read
 * the item. A button press changes Count and raises OnCounted; the listener works out the
 * remaining points and passes them to Renew, which redraws the row.
 */
namespace Quorvin.Success.SkillSelection;

/// An item on offer beside the skills, with the selected amount.
public sealed class ItemExchangePart : Component
{
    [Layout] readonly GiftableObjectIcon itemIcon = null!;
    [Layout] readonly Text title = null!, possessionCountText = null!, amount = null!, limitText = null!;
    [Layout] readonly ExchangeResourcePart exchangeResourcePart = null!;
    [Layout] readonly SceneObject soldOut = null!;
    [Layout] readonly Button plus = null!, minus = null!;

    UserExchangeableItem item = null!;

    public int Count { get; private set; }
    public ExchangeResource ConsumedResource => item.ToExchangeResource(Count);

    public event Action? OnCounted;

    protected override void OnCreated()
    {
        plus.OnClick(() => Change(1));
        minus.OnClick(() => Change(-1));
    }

    public void Setup(UserExchangeableItem item)
    {
        this.item = item;
        // Starts from the count stored in the item, so an earlier choice is shown again.
        Count = item.count;
        if (item.Master is not { } master) return;
        itemIcon.SetGiftItem(master.giftableType, master.giftableId, master.count);
        title.Value = master.Title;
        possessionCountText.Value = Localize.I.Format("StoryTrainingOwned", master.CurrentAmount);
    }

    /// <param name="purse">The remaining points.</param>
    public void Renew(ExchangeResource purse)
    {
        int limit = item.Player.exchangeableCount;
        soldOut.Active = limit < 1;
        amount.Value = $"{Count}";
        limitText.Value = Localize.I.Format("StoryTrainingLeftThisWeek", limit - Count);
        minus.Interactable = Count > 0;
        // The weekly limit is checked before the points: with a limit of 3 and Count at 3, the
        // limit text is given even if points are left.
        plus.OpenUnless(Count >= limit ? "StoryTrainingLeftThisWeek" : purse.IsEnoughOf(item.ToExchangeResource(1)) ? null : "NotEnoughOfThese", 0);
        exchangeResourcePart.SetResource(item.ToExchangeResource(1), Count > 0 ? null : purse);
    }

    public void Reset() => Count = 0;
    public void ApplyContext() => item.count = Count;

    void Change(int step)
    {
        // With a limit of 3, a step up from 3 stays at 3. OnCounted is raised even then.
        Count = Math.Clamp(Count + step, 0, item.Player.exchangeableCount);
        OnCounted?.Invoke();
    }
}
