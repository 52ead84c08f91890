namespace Quorvin.Model;

public class PlayerCharacterProfiles
{
    public List<PlayerCharacterProfile>? characterProfiles;

    /// All supporters of a girl.
    /// <param name="byGame">Only those that the game has chosen, or only those that the player has.</param>
    public IEnumerable<ulong> Supporters(bool? byGame = null) => (characterProfiles ?? []).SelectMany(profile => profile.TrustNodes)
        .Where(node => !node.IsEmpty && (byGame == null || node.isFilledByGame == byGame)).Select(node => node.userCharacterId);

    /// The player has made her a supporter, so she has to stay.
    public bool IsChosenSupporter(ulong card) => Supporters(byGame: false).Contains(card);

    /// Removes a supporter who leaves. Returns the girl whom she supported.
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
