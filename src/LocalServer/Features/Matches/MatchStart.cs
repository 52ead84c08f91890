using Quorvin.Match;
using Quorvin.Model.TeamSkill;

namespace Quorvin.LocalServer;

/// All data that the match scripts need before the first pitch.
public sealed class MatchStart
{
    const ulong LargestId = 1UL << 53;      // above this, numbers in the scripts aren't exact
    // The orders that need no unlocking: to give none, and to scratch one's nose.
    static readonly int[] KnownToAll = [1, 26201];

    public int seed;
    public bool ownDice; // each batter has separate random numbers, so an order changes only her result, not those of all following batters
    public bool repays; // Unused orders are refunded. False for matches from an earlier version.

    public bool batFirst; // the player's team
    public int calledInning;
    public int stadiumId;
    public int weather;
    public PolicyNote policyNote = new();
    public Playbook.TacticRow[] tactics = [];
    public Dictionary<int, Playbook.SkillEffect[]> skillEffects = [];
    public Model.Master.BreakingBall[] breakingBalls = [];
    public Playbook.TacticArt[] arts = [];
    public Playbook.TideBreak[] tideBreaks = [];
    public Dictionary<int, ForcedStep> forced = [];
    public ScarecrowStart? scarecrow;
    public MatchSide batFirstTeam = new();
    public MatchSide fieldFirstTeam = new();

    /// A match between the player's side and another, in the conditions of the fixture.
    /// <param name="terms">Special rules of this match. They may change the girls of both line-ups.</param>
    public static MatchStart Of(GameContent content, MatchDetail fixture, MatchDetailOrder own, IEnumerable<int> tactics, PolicyNote policy, int seed,
        MatchTerms? terms = null)
    {
        using var rules = content.Rules.Consult();
        Check(own, "the player's team");
        Check(fixture.order!, fixture.schoolName);
        terms ??= new();
        terms.Prepare(own, fixture.order!);
        tactics = WithScouted(content.Playbook, tactics, terms.Scouted).Where(terms.Allows);
        var (player, rival) = (Side(own, terms.TeamBonuses), Side(fixture.order!, terms.TeamBonuses));
        terms.Weigh(player, rival);
        MatchDetailCharacter[] members = [.. own.characters, .. fixture.order!.characters];
        var book = content.Playbook;
        int[] skills = [.. SkillsOf(members).Concat(player.skills).Concat(rival.skills).Distinct()];
        int[] cards = [.. members.Select(member => member.characterId).Distinct()];
        int[] pitches = [.. members.SelectMany(member => member.breakingBalls).Select(pitch => pitch.breakingBallId).Distinct()];
        TellUnknown(book, tactics, skills, pitches);
        return new()
        {
            seed = seed,
            repays = true,
            batFirst = fixture.batFirst,
            calledInning = terms.CalledInning(fixture.calledInning),
            stadiumId = fixture.stadiumId,
            weather = fixture.weather,
            policyNote = policy,
            tactics = [.. KnownToAll.Concat(tactics).Select(id => book.Tactics.GetValueOrDefault(id)).OfType<Playbook.TacticRow>()
                .GroupBy(tactic => tactic.groupId).Select(levels => levels.MaxBy(tactic => tactic.id)!)
                .Select(tactic => tactic.groupId == terms.Scouted ? tactic.Advised() : tactic)],
            skillEffects = skills.Where(book.SkillEffects.ContainsKey).ToDictionary(id => id, id => book.SkillEffects[id]),
            breakingBalls = [.. Master.BreakingBall.Where(row => pitches.Contains(row.id))],
            arts = [.. cards.SelectMany(id => book.Arts.GetValueOrDefault(id, []))],
            tideBreaks = [.. cards.SelectMany(id => book.TideBreaks.GetValueOrDefault(id, []))],
            batFirstTeam = fixture.batFirst ? player : rival,
            fieldFirstTeam = fixture.batFirst ? rival : player,
        };
    }

    /// The same for the school of the request, with all its tactics and settings.
    public static MatchStart Of(Call c, MatchDetail fixture, MatchDetailOrder? own = null, int? seed = null, MatchTerms? terms = null) =>
        Of(c.Content, fixture, own ?? Orders.Of(c), Tactics.Of(c), c.Save.PolicyNote, seed ?? c.Random.Next(), terms);

    // The order in the notes is available for this match, even if the player hasn't unlocked it.
    static IEnumerable<int> WithScouted(Playbook book, IEnumerable<int> known, int scouted)
    {
        int[] levels = [.. book.Tactics.Values.Where(tactic => tactic.groupId == scouted).Select(tactic => tactic.id).Order()];
        return levels.Length == 0 || known.Intersect(levels).Any() ? known : known.Append(levels[0]);
    }

    static IEnumerable<int> SkillsOf(MatchDetailCharacter[] members) =>
        members.SelectMany(member => member.skills).Where(skill => skill.active).Select(skill => skill.skillId)
            .Concat(members.Select(member => member.pitcherMastery).Where(id => id != 0));

    static void TellUnknown(Playbook book, IEnumerable<int> tactics, int[] skills, int[] pitches)
    {
        string[] unknown =
        [
            .. tactics.Where(id => !book.Tactics.ContainsKey(id)).Select(id => $"tactic {id}"),
            .. skills.Where(id => !book.SkillEffects.ContainsKey(id)).Select(id => $"skill {id}"),
            .. pitches.Where(id => Master.BreakingBall.Get(id) == null).Select(id => $"pitch {id}"),
        ];
        if (unknown.Length > 0) Log.Warning($"[Match] left out, since no table knows them: {string.Join(", ", unknown)}");
    }

    // The scripts need a player in each position.
    static void Check(MatchDetailOrder order, string team)
    {
        var starters = order.characters.Where(member => !member.IsBenchMember).ToArray();
        string fault = !starters.Select(member => member.position).Order()
            .SequenceEqual(Enumerable.Range((int)Position.Index.Pitcher, MyOrder.StartingMemberOrderMax))
            ? "a place in the field is empty or taken twice"
            : !starters.Select(member => member.battingOrder).Order().SequenceEqual(Enumerable.Range(1, MyOrder.StartingMemberOrderMax))
            ? "the batting order has a gap"
            : order.characters.DistinctBy(member => member.id).Count() < order.characters.Count ? "somebody is in it twice"
            : order.characters.Exists(member => member.id > LargestId) ? "an id is too large for the scripts"
            : "";
        if (fault == "") return;
        Log.Error($"[Match] {team} can't play: {fault}");
        throw new Refusal(Reason.BadLineUp);
    }

    static MatchSide Side(MatchDetailOrder order, bool bonuses)
    {
        var side = new MatchSide
        {
            tide = Momentum.AtStart(order.teamGradeScore), skills = order.captainSkills, order = order,
        };
        if (!bonuses) return side;
        var earned = TeamSkillOracle.GetAffectTeamSkillInformation(order.characters);
        var girls = order.characters.ConvertAll(member => member.Character.CharacterProfileId);
        side.activeBench = earned.OffenseBonus.ElementBonus.addBenchCount;
        side.skills =
        [
            .. order.captainSkills, .. earned.EffectSkillIds, .. order.buddyAchievements.GetSkills(girls).Select(skill => skill.id),
            .. order.emblems.Select(emblem => emblem.EmblemMaster).OfType<Model.Master.Emblem>().Select(emblem => emblem.skillId),
        ];
        return side;
    }
}
