using Character = Quorvin.Model.Master.Character;

namespace Quorvin.LocalServer;

/// Nobody plays against herself: for a girl of the player's line-up, another one of her position and rarity plays for the other school.
/// Nor against her own club, as long as there are girls elsewhere who are as good.
public static class StandIns
{
    /// <param name="playing">The girls of the player's line-up.</param>
    /// <param name="club">All of hers. They are rather not asked.</param>
    public static Squad Replace(Squad squad, IReadOnlySet<int> playing, IReadOnlySet<int> club)
    {
        var taken = squad.Members.Select(member => GirlOf(member.Card)).Concat(playing).ToHashSet();
        var replaced = new Dictionary<int, int>();
        foreach (var member in squad.Members.Where(member => club.Contains(GirlOf(member.Card))).OrderByDescending(IsPlaying))
        {
            var other = Find(member, IsPlaying(member) ? taken : [.. taken, .. club], club);
            if (other == null || !IsPlaying(member) && other.rarity != Master.Character.Get(member.Card)!.rarity) continue;
            replaced[member.Card] = other.id;
            taken.Add(other.characterProfileId);
        }
        return squad with { Captain = Now(squad.Captain), Members = [.. squad.Members.Select(member => member with { Card = Now(member.Card) })] };

        bool IsPlaying(Squad.Member member) => playing.Contains(GirlOf(member.Card));
        int Now(int card) => replaced.GetValueOrDefault(card, card);
    }

    static Character? Find(Squad.Member member, HashSet<int> taken, IReadOnlySet<int> club)
    {
        var card = Master.Character.Get(member.Card)!;
        int wanted = Suits(card, member);
        return Master.Character.Where(other => !other.IsMaterial() && other.IsPitcher() == card.IsPitcher()
                && !taken.Contains(other.characterProfileId) && other.GetCharacterProfile() is { constancy: true })
            .OrderBy(other => Math.Abs(other.rarity - card.rarity)).ThenByDescending(other => Math.Min(wanted, Suits(other, member))).ThenBy(other => club.Contains(other.characterProfileId))
            .ThenBy(other => new Random(member.Card + other.characterProfileId).Next()).FirstOrDefault();
    }

    static int Suits(Character card, Squad.Member member) => member.Turn > 0
        ? new PitcherSuitability(card.pitcherSuitabilityId)[(Position.PitcherTurn)member.Turn]
        : new FielderSuitability(card.fielderSuitabilityId)[(Position.Index)member.Position];

    static int GirlOf(int card) => Master.Character.Get(card)!.characterProfileId;
}
