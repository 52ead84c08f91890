namespace Quorvin.GUI;

public static class ItemDetailPopupGiftableObjectIconExtension
{
    const float Readable = 12.5f;

    /// One icon for each reward.
    public static void ShowAll(this GiftableObjectIcon origin, IEnumerable<GiftableReward> rewards, SceneObject place)
    {
        place.DestroyChildren();
        foreach (var reward in rewards) origin.Add(place, reward.giftableType, reward.giftableId, reward.amount);
    }

    /// Names that stand together are as large as the longest of them may be, but no smaller than can be read with ease.
    public static void LevelNames(params IEnumerable<SceneObject> places)
    {
        foreach (var place in places) World.Current.Arranger.Rebuild(place);        // each name has its room now
        var names = places.SelectMany(place => place.AllInChildren<GiftableObjectIcon>()).Select(icon => icon.NameText).OfType<Text>().ToList();
        if (names.Count == 0) return;
        float size = Math.Max(Readable, names.Min(name => name.ShownSize));
        foreach (var name in names) name.FontSize = size;
    }

    /// One more that tells what it is.
    public static GiftableObjectIcon Add(this GiftableObjectIcon origin, SceneObject place, string giftableType, int giftableId, int amount)
    {
        var icon = origin.Object.Copy<GiftableObjectIcon>(place);
        icon.SetGiftItem(giftableType, giftableId, amount);
        icon.RegisterItemDetailPopup();
        return icon;
    }

    /// The pointer or a press finds what it is for, and holding the icon tells what it is, as long as it is held. Call it once for each icon.
    public static void RegisterItemDetailPopup(this GiftableObjectIcon target)
    {
        var button = target.Object.GetOrAdd<Button>();      // before the words, which a press on it ends
        target.Explain();
        ItemDetailPopupDialog? popup = null;
        button.OnLongPress(() => popup = ItemDetailPopupDialog.Open(target), () =>
        {
            if (popup.Alive() && popup.Object.ActiveInTree) popup.Close();
            else if (popup == null && target.Rect.ShareAt(World.Current.Pointer.Position) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 })
                target.Get<Hint>()!.Show();     // the press has ended its words
            popup = null;
        });
    }
}
