namespace Quorvin.Scene;

/// What is paid with in a part of the exchange.
public sealed class ShopCategoryIcon : Component
{
    Image Image => field ??= Get<Image>()!;

    /// Hidden without a name.
    public void Set(string spriteName)
    {
        Object.Active = spriteName != "";
        if (spriteName == "") return;
        Image.Picture = IconAtlasManager.I.GetItemIcon(spriteName);
        if (Image.Picture == null) Log.ErrorOnce($"There is no picture {spriteName}");
    }
}
