namespace Quorvin.Scene;

/// Whoever is bound to another card or practises must stay a favourite, so that she cannot be sent off meanwhile.
public static class NeededFavourite
{
    /// Tells the player why, if there is a reason.
    public static bool Explain(ICharacter character)
    {
        string? key = character.IsMemorialLinked ? "MemorialLinkCannotUnlock" : character.InDrill ? "InDrillCannotUnlock" : null;
        if (key != null) DialogUtil.ShowOkDialog(Localize.I.Get(key + "Title"), Localize.I.Get(key + "Message"));
        return key != null;
    }
}
