namespace Quorvin.LocalServer;

/// Cleans up everything that refers to a girl when she leaves.
static class Ties
{
    /// Called when she leaves the school permanently.
    public static void Leave(Save save, Cards place, ulong id)
    {
        if (place.Look(id) is { } card) save.FormerCards.Add(card.characterId);
        place.Remove(id);
        Bonds.Leave(save, id);
        save.Profiles.Vacate(id);
        Replace(save, id);
    }

    /// The captain replaces a girl who leaves the team. In the line-ups for trainings, her place stays empty.
    public static void Replace(Save save, ulong id)
    {
        save.TrainingOrders.Vacate(id);
        ulong captain = save.Team.CaptainId;
        if (save.Mypage.playerHomeCharacterId == id) save.Mypage.playerHomeCharacterId = captain;
        if (save.User.supportCharacterId == id) save.User.supportCharacterId = captain;
    }
}
