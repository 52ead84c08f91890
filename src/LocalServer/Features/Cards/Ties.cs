namespace Quorvin.LocalServer;

/// What binds a card to its school.
static class Ties
{
    public static bool IsInTeam(Save save, ulong id) => save.Team.Characters.Exists(place => place.id == id);

    public static bool IsFavourite(Save save, ulong id) => save.Mypage.playerTrustedCharacterId == id;

    /// She practises at another school.
    public static bool IsAway(Save save, ulong id) => save.Sisters.away?.girl == id;

    public static bool IsSupporter(Save save, ulong id) =>
        save.Profiles.characterProfiles?.Exists(profile => profile.TrustNodes.Exists(node => node.userCharacterId == id)) == true;

    /// She goes for good.
    public static void Leave(Save save, Cards place, ulong id)
    {
        if (place.Look(id) is { } card) save.FormerCards.Add(card.characterId);
        place.Remove(id);
        Replace(save, id);
    }

    /// The captain takes the places of a girl who leaves the team.
    public static void Replace(Save save, ulong id)
    {
        ulong captain = save.Team.CaptainId;
        if (save.Mypage.playerHomeCharacterId == id) save.Mypage.playerHomeCharacterId = captain;
        if (save.User.supportCharacterId == id) save.User.supportCharacterId = captain;
    }
}
