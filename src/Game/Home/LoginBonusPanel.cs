namespace Quorvin.Scene;

/// One reward on the sheet of the day.
public sealed class LoginBonusPanel : Component
{
    [Layout] readonly GiftableObjectIcon item = null!;
    [Layout] readonly SceneObject cursor = null!, stamp = null!;
    [Layout] readonly Text note = null!;

    /// The one that is spoken of.
    public bool Chosen { set => cursor.Active = value; }
    public bool Stamped { set => stamp.Active = value; }
    public string Note { set => note.Value = value; }

    public void Show(string giftableType, int giftableId, int amount)
    {
        item.SetGiftItem(giftableType, giftableId, amount);
        Note = Model.GiftableTypeHelper.GetTitleOfMaster(giftableType, giftableId);
    }
}
