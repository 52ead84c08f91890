namespace Quorvin.Scene;

/// A member who is linked to another card or is practicing must stay a favorite, so that she can't be removed in the meantime.
public static class NeededFavorite
{
    /// Tells the player the reason, if there is one.
    public static bool Explain(ICharacter character)
    {
        string? key = character.IsMemorialLinked ? "MemorialLinkCannotUnlock" : character.InDrill ? "InDrillCannotUnlock" : null;
        if (key != null) DialogUtil.ShowOkDialog(Localize.I.Get(key + "Title"), Localize.I.Get(key + "Message"));
        return key != null;
    }
}
