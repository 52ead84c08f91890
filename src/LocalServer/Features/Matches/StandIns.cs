using Character = Quorvin.Model.Master.Character;

namespace Quorvin.LocalServer;

/// Against a team of the club's own girls, no girl can be on both sides: those of the player's line-up
/// are replaced by others of the same year and position, who play equally well.
public static class StandIns
{
    public static Squad Replace(Squad squad, HashSet<int> playing)
    {
        var taken = squad.Members.Select(GirlOf).Concat(playing).ToHashSet();
        List<Squad.Member> members = [.. squad.Members.Select(Now)];
        // The new captain has to be at home in her position.
        return squad with { Members = members, Captain = playing.Contains(squad.Captain) ? GirlOf(members.MaxBy(IsAtHome)) : squad.Captain };

        Squad.Member Now(Squad.Member member)
        {
            if (!playing.Contains(GirlOf(member)) || Find(member, taken) is not { } other) return member;
            taken.Add(other.characterProfileId);
            return member with { Girl = other.characterProfileId };
        }
    }

    static Character? Find(Squad.Member member, HashSet<int> taken)
    {
        var card = Master.Character.Get(member.Card)!;
        int wanted = Suits(card, member), year = card.GetCharacterProfile()!.schoolGrade;
        return Master.Character.Where(other => !other.IsMaterial() && other.IsPitcher() == card.IsPitcher()
                && !taken.Contains(other.characterProfileId) && other.GetCharacterProfile() is { constancy: true })
            .OrderByDescending(other => other.GetCharacterProfile()!.schoolGrade == year).ThenByDescending(other => Math.Min(wanted, Suits(other, member)))
            .ThenBy(other => Math.Abs(other.rarity - card.rarity)).ThenBy(other => new Random(member.Card + other.characterProfileId).Next()).FirstOrDefault();
    }

    static int Suits(Character card, Squad.Member member) => member.Turn > 0
        ? new PitcherSuitability(card.pitcherSuitabilityId)[(Position.PitcherTurn)member.Turn]
        : new FielderSuitability(card.fielderSuitabilityId)[(Position.Index)member.Position];

    static bool IsAtHome(Squad.Member member) => (int)member.Look.MainPosition == member.Position;

    static int GirlOf(Squad.Member member) => member.Look.characterProfileId;
}
