namespace Quorvin.Model;

public class PlayerCharacterProfiles
{
    public List<PlayerCharacterProfile>? characterProfiles;

    /// Everybody who supports a girl.
    /// <param name="byGame">Only those whom the game has chosen, or only those whom the player has.</param>
    public IEnumerable<ulong> Supporters(bool? byGame = null) => (characterProfiles ?? []).SelectMany(profile => profile.TrustNodes)
        .Where(node => !node.IsEmpty && (byGame == null || node.isFilledByGame == byGame)).Select(node => node.userCharacterId);

    /// The player has found her a place herself, so she is kept.
    public bool IsChosenSupporter(ulong card) => Supporters(byGame: false).Contains(card);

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
