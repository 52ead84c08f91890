namespace Quorvin.Scene;

/// An item of the player, with its amount, its end date, and a button to the place where it can be used.
public sealed class ItemListItem : Component
{
    const int MostShown = 999_999;

    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly Text itemName = null!, description = null!, count = null!, expirationDate = null!;
    [Layout] readonly SceneObject expiration = null!;
    [Layout] readonly Button useButton = null!;

    string? place;

    protected override void OnCreated() => useButton.OnOneClick(() => SceneManager.I.CurrentScene!.Leave(() => SceneUtility.ChangeSceneByPath(place)));

    /// Items that can't be used yet have no button.
    public void LeadTo(string? place)
    {
        this.place = place;
        useButton.Object.Active = place != null && Places.FindOpen(new ViewPath(place, isCurrentTitle: false).Place) != null;
    }

    public void Set(Item item)
    {
        icon.SetGiftItem(item.GiftableType, item.ItemId, 0);
        var row = Item.GetMasterItem(item.ItemType, item.ItemId);
        Set(row.title, row.description, item.Amount);
        expiration.Active = item.ExpireAt != 0;
        expirationDate.Value = $"{TimeUtil.FromUnixTime(item.ExpireAt):yyyy/MM/dd HH:mm}";
    }

    public void Set(Model.Master.PointResource points, int amount)
    {
        icon.SetGiftItem(points.type, points.id, 0);
        Set(points.title, points.description, amount);
        expiration.Active = false;
    }

    void Set(string name, string words, int amount)
    {
        (itemName.Value, description.Value) = (name, words);
        count.Value = amount.UpTo(MostShown);
    }
}
