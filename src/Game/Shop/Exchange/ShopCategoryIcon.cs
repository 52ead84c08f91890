namespace Quorvin.Scene;

/// The currency of a section.
public sealed class ShopCategoryIcon : Component
{
    const string ClubBudget = "budget";

    Image Image => field ??= Get<Image>()!;

    /// Hidden without a name.
    public void Set(string spriteName)
    {
        Object.Active = spriteName != "";
        if (spriteName == "") return;
        // The header shows the same currency with a coin.
        Image.Picture = spriteName == ClubBudget ? Picture.Find("ui/icons/coin-color") : IconAtlasManager.I.GetItemIcon(spriteName);
        if (Image.Picture == null) Log.ErrorOnce($"There is no picture {spriteName}");
    }
}
