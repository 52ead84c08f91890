namespace Quorvin.Model;

public class PlayerCharacterProfiles
{
    public List<PlayerCharacterProfile>? characterProfiles;

    /// The player has found her a place herself, so she is kept.
    public bool IsChosenSupporter(ulong card) => characterProfiles?.Exists(profile =>
        profile.TrustNodes.Exists(node => node.userCharacterId == card && !node.isFilledByGame)) == true;

    /// A card that goes leaves her place. Answers with the girl whom she has supported.
    public PlayerCharacterProfile? Vacate(ulong card)
    {
        foreach (var profile in characterProfiles ?? [])
            if (profile.TrustNodes.Find(node => node.userCharacterId == card) is { } place)
            {
                place.Fill(0);
                return profile.Settle();
            }
        return null;
    }
}
