using Quorvin.Match;
using Quorvin.Model.Master;
using Skill = Quorvin.Model.Skill;

namespace Quorvin.LocalServer;

/// The special rules of one match. Permanent effects of the girls are in <see cref="Orders"/>.
public sealed record MatchTerms
{
    const int TideUnit = 1000, TirednessPercent = 10;

    /// Includes the bonuses of a line-up, with its circles and crests.
    public bool TeamBonuses { get; init; } = true;

    public IReadOnlyCollection<CompetitionChallengeTag> Tags { get; init; } = [];

    /// The tiredness of the player's pitchers, by their ids.
    public IReadOnlyDictionary<ulong, int> Tiredness { get; init; } = new Dictionary<ulong, int>();

    /// Additional skills for each of the player's girls.
    public IReadOnlyCollection<int> AddedSkills { get; init; } = [];

    /// The group of the order in the notes on the opponent, which is more effective for the player.
    public int Scouted { get; init; }

    /// The player's maximum energy for orders, and how much is recovered per inning. 0 for the default.
    public (int Most, int AnInning) Energy { get; init; }

    /// Changes the girls of both sides.
    internal void Prepare(MatchDetailOrder own, MatchDetailOrder rival)
    {
        foreach (int mood in Values(ChallengeTagType.PlayerCondition).Concat(Values(ChallengeTagType.BothCondition)))
            own.characters.ForEach(girl => girl.condition = mood);
        foreach (int mood in Values(ChallengeTagType.OpponentCondition).Concat(Values(ChallengeTagType.BothCondition)))
            rival.characters.ForEach(girl => girl.condition = mood);
        foreach (var girl in own.characters)
            if (girl.baseballStatus?.PitcherStatus is { } status && Tiredness.GetValueOrDefault(girl.id) is > 0 and var stage)
                (status.control, status.stamina) = (Tired(status.control, stage), Tired(status.stamina, stage));
        foreach (int skill in AddedSkills) Teach(own, skill);
        foreach (int skill in Values(ChallengeTagType.OpponentSkill)) Teach(rival, skill);
    }

    /// Changes the starting conditions of both sides.
    internal void Weigh(MatchSide own, MatchSide rival)
    {
        (own.mostEnergy, own.energyAnInning) = Energy;
        foreach (int factor in Values(ChallengeTagType.DefaultTideDiameter)) own.tide = own.tide * factor / TideUnit;
        foreach (int factor in Values(ChallengeTagType.OpponentDefaultTide)) rival.tide = rival.tide * factor / TideUnit;
        foreach (int most in Values(ChallengeTagType.OperationCostRecoverCap)) own.mostEnergy = most;
    }

    internal bool Allows(int tactic) =>
        !Values(ChallengeTagType.TacticNodeCategory).Any(category => Master.TacticNode.GetByTacticId(tactic).Any(node => node.categoryId == category));

    internal int CalledInning(int usual) => Values(ChallengeTagType.NoCalled).Any() ? MatchCommon.InningMax : usual;

    IEnumerable<int> Values(ChallengeTagType type) => Tags.Where(tag => tag.GetTagType() == type).Select(tag => tag.effectValue);

    static int Tired(int value, int stage) => value * (100 - TirednessPercent * stage) / 100;

    static void Teach(MatchDetailOrder order, int skill)
    {
        foreach (var girl in order.characters)
            if (!girl.skills.Exists(known => known.skillId == skill && known.active))
                girl.skills = [.. girl.skills, new Skill { skillId = skill, active = true }];
    }
}
