using Character = Quorvin.Model.Master.Character;

namespace Quorvin.LocalServer;

/// Where the club plays its own classes, nobody plays against herself: for a girl of the player's team, another one
/// of her position and rarity stands there and plays as well as she would.
public static class StandIns
{
    /// <param name="playing">The girls of the player's line-up.</param>
    /// <param name="team">All of hers. Once nobody else is left, those beside the line-up may play on the other side.</param>
    public static Squad Replace(Squad squad, HashSet<int> playing, HashSet<int> team)
    {
        var taken = squad.Members.Select(GirlOf).Concat(playing).ToHashSet();
        int captain = squad.Captain;
        List<Squad.Member> members = [.. squad.Members.Select(Now)];
        return squad with { Members = members, Captain = captain };

        Squad.Member Now(Squad.Member member)
        {
            int girl = GirlOf(member);
            if (!playing.Contains(girl) && !team.Contains(girl)) return member;
            if ((Find(member, [.. taken, .. team]) ?? (playing.Contains(girl) ? Find(member, taken) : null)) is not { } other) return member;
            taken.Add(other.characterProfileId);
            if (girl == squad.Captain) captain = other.characterProfileId;
            return member with { Girl = other.characterProfileId };
        }
    }

    static Character? Find(Squad.Member member, HashSet<int> taken)
    {
        var card = Master.Character.Get(member.Card)!;
        int wanted = Suits(card, member);
        return Master.Character.Where(other => !other.IsMaterial() && other.IsPitcher() == card.IsPitcher()
                && !taken.Contains(other.characterProfileId) && other.GetCharacterProfile() is { constancy: true })
            .OrderBy(other => Math.Abs(other.rarity - card.rarity)).ThenByDescending(other => Math.Min(wanted, Suits(other, member)))
            .ThenBy(other => new Random(member.Card + other.characterProfileId).Next()).FirstOrDefault();
    }

    static int Suits(Character card, Squad.Member member) => member.Turn > 0
        ? new PitcherSuitability(card.pitcherSuitabilityId)[(Position.PitcherTurn)member.Turn]
        : new FielderSuitability(card.fielderSuitabilityId)[(Position.Index)member.Position];

    static int GirlOf(Squad.Member member) => member.Look.characterProfileId;
}
