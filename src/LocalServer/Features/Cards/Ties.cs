namespace Quorvin.LocalServer;

/// What a girl leaves behind when she goes.
static class Ties
{
    /// She goes for good.
    public static void Leave(Save save, Cards place, ulong id)
    {
        if (place.Look(id) is { } card) save.FormerCards.Add(card.characterId);
        place.Remove(id);
        Bonds.Leave(save, id);
        save.Profiles.Vacate(id);
        Replace(save, id);
    }

    /// The captain takes the places of a girl who leaves the team. In the line-ups for trainings hers stays empty.
    public static void Replace(Save save, ulong id)
    {
        save.TrainingOrders.Vacate(id);
        ulong captain = save.Team.CaptainId;
        if (save.Mypage.playerHomeCharacterId == id) save.Mypage.playerHomeCharacterId = captain;
        if (save.User.supportCharacterId == id) save.User.supportCharacterId = captain;
    }
}
