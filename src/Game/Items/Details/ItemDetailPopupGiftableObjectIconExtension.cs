namespace Quorvin.GUI;

public static class ItemDetailPopupGiftableObjectIconExtension
{
    const float Readable = 12.5f;

    /// Creates one icon for each reward.
    public static void ShowAll(this GiftableObjectIcon origin, IEnumerable<GiftableReward> rewards, SceneObject place)
    {
        place.DestroyChildren();
        foreach (var reward in rewards) origin.Add(place, reward.giftableType, reward.giftableId, reward.amount);
    }

    /// Gives neighboring names the size that the longest of them needs, but at least a readable one.
    public static void LevelNames(params IEnumerable<SceneObject> places)
    {
        foreach (var place in places) World.Current.Arranger.Rebuild(place);        // the names have their final width now
        var names = places.SelectMany(place => place.AllInChildren<GiftableObjectIcon>()).Select(icon => icon.NameText).OfType<Text>().ToList();
        if (names.Count == 0) return;
        float size = Math.Max(Readable, names.Min(name => name.ShownSize));
        foreach (var name in names) name.FontSize = size;
    }

    /// Adds an icon with an explanation.
    public static GiftableObjectIcon Add(this GiftableObjectIcon origin, SceneObject place, string giftableType, int giftableId, int amount)
    {
        var icon = origin.Object.Copy<GiftableObjectIcon>(place);
        icon.SetGiftItem(giftableType, giftableId, amount);
        icon.RegisterItemDetailPopup();
        return icon;
    }

    /// Pointing at or pressing the icon shows the reward's use; holding it shows the details. Call it once for each icon.
    public static void RegisterItemDetailPopup(this GiftableObjectIcon target)
    {
        var button = target.Object.GetOrAdd<Button>();      // added before the hint, which a press on the button hides
        target.Explain();
        ItemDetailPopupDialog? popup = null;
        button.OnLongPress(() => popup = ItemDetailPopupDialog.Open(target), () =>
        {
            if (popup.Alive() && popup.Object.ActiveInTree) popup.Close();
            else if (popup == null && target.Rect.ShareAt(World.Current.Pointer.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 })
                target.Get<Hint>()!.Show();     // the press has hidden the hint
            popup = null;
        });
    }
}
