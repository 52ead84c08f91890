namespace Quorvin.Scene;

/// One reward on a stamp sheet.
public sealed class LoginBonusPanel : Component
{
    [Layout] readonly GiftableObjectIcon item = null!;
    [Layout] readonly SceneObject cursor = null!, stamp = null!;
    [Layout] readonly SceneObject? flash;
    [Layout] readonly Image? balloon;
    [Layout] readonly Text day = null!, note = null!, amount = null!;

    /// The player gets this reward today.
    public bool Chosen { set => cursor.Active = value; }
    public bool Stamped { set => stamp.Active = value; }
    public string Day { set => day.Value = value; }

    public void Show(string giftableType, int giftableId, int amount)
    {
        item.SetGiftItem(giftableType, giftableId, amount);
        // The number is shown for a single one, too, because others on the sheet have dozens.
        if (amount == 1 && GiftableTypeHelper.IsCounted(giftableType)) this.amount.Value = GiftableTypeHelper.AmountOf(giftableType, amount);
        note.Value = amount > 1 ? item.NameOfMany : item.Name;
    }

    /// For past days.
    public void ShowStamped()
    {
        Stamped = true;
        stamp.Get<Animator>()!.Play("Down", 1);
    }

    /// Highlights a valuable reward from the first day on.
    public void SetHighlightFlashAndBalloon(bool useFlash, string balloonSprite)
    {
        flash?.Active = useFlash;
        balloon?.Object.Active = balloonSprite != "";
        balloon?.Picture = balloonSprite == "" ? null : Picture.Find(balloonSprite);
    }
}
