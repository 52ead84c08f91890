/*
 * Checks how MatchTerms change the start of a match, without a server and without playing it.
 * Start builds the same match from two fixed schools and the given terms, the player's team
 * batting first, so a difference between two starts comes from the terms alone. Tagged does so
 * with a single challenge tag. The tests compare such a start with the usual one, on the side that
 * should change and on the side that should not.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

public sealed class MatchTermsTests
{
    const ulong Starter = 9; // the pitcher among the nine
    const int Offence = 1, Steal = 2, Shout = 10011;

    static readonly GameContent Content = new(GameServer.FindAssets(), "ja");

    /// <summary>
    /// Without terms this is the usual match, called after five innings. The other values stay the
    /// same in each call, which the comparisons of whole starts rely on.
    /// </summary>
    static MatchStart Start(MatchTerms? terms = null)
    {
        var teams = Content.Table<School>().ObjectList;
        return MatchStart.Of(Content, new() { batFirst = true, calledInning = 5, order = Orders.Of(Content, teams[60]) },
            Orders.Of(Content, teams[50], firstId: 1), Content.Playbook.Tactics.Keys, PolicyNote.DefaultPolicy, 1, terms);
    }

    /// <summary>
    /// The type is written with its prefix, in the form in which the tag stores it.
    /// </summary>
    static MatchStart Tagged(ChallengeTagType type, int value) =>
        Start(new() { Tags = [new CompetitionChallengeTag { id = 1, type = $"Competition::ChallengeTag::{type}", effectValue = value }] });

    [Fact]
    public void Each_tag_changes_its_own_side_of_the_match()
    {
        using var rules = Content.Rules.Consult();
        var usual = Start();
        // Distinct values, so a single 2 means that the whole team has this condition.
        int[] Moods(MatchSide side) => [.. side.order.characters.Select(girl => girl.condition).Distinct()];
        // True if every girl of the side has the skill and it is active.
        bool Knows(MatchSide side, int skill) => side.order.characters.TrueForAll(girl => girl.skills.Exists(known => known.skillId == skill && known.active));
        bool Offers(MatchStart start, int category) =>
            start.tactics.Any(tactic => Master.TacticNode.GetByTacticId(tactic.id).Any(node => node.categoryId == category));

        // Each row has a tag, its value and what must hold for the start. The usual condition is
        // 3, and tide is counted in thousandths: 500 halves it and 2000 doubles it. MatchCount has
        // to leave the start as it is, so there the whole text is compared. The type in the
        // message tells which row failed.
        foreach (var (type, value, holds) in new (ChallengeTagType, int, Predicate<MatchStart>)[]
        {
            (ChallengeTagType.PlayerCondition, 2, start => Moods(start.batFirstTeam) is [2] && Moods(start.fieldFirstTeam) is [3]),
            (ChallengeTagType.OpponentCondition, 5, start => Moods(start.batFirstTeam) is [3] && Moods(start.fieldFirstTeam) is [5]),
            (ChallengeTagType.BothCondition, 5, start => Moods(start.batFirstTeam) is [5] && Moods(start.fieldFirstTeam) is [5]),
            (ChallengeTagType.DefaultTideDiameter, 500, start => start.batFirstTeam.tide == usual.batFirstTeam.tide / 2
                && start.fieldFirstTeam.tide == usual.fieldFirstTeam.tide),
            (ChallengeTagType.OpponentDefaultTide, 2000, start => start.batFirstTeam.tide == usual.batFirstTeam.tide
                && start.fieldFirstTeam.tide == usual.fieldFirstTeam.tide * 2),
            (ChallengeTagType.OpponentSkill, Shout, start => Knows(start.fieldFirstTeam, Shout) && !Knows(start.batFirstTeam, Shout)
                && start.skillEffects.ContainsKey(Shout)),
            (ChallengeTagType.TacticNodeCategory, Offence, start => !Offers(start, Offence) && Offers(start, Steal) && start.tactics[0].id == 1),
            (ChallengeTagType.NoCalled, 1, start => start.calledInning == 9),
            (ChallengeTagType.OperationCostRecoverCap, 12, start => start.batFirstTeam.mostEnergy == 12 && start.fieldFirstTeam.mostEnergy == 0),
            (ChallengeTagType.MatchCount, 2, start => GameJson.Write(start) == GameJson.Write(usual)),
        })
            Assert.True(holds(Tagged(type, value)), $"{type}");
    }

    [Fact]
    public void Tired_pitchers_and_lent_skills_are_the_players_alone()
    {
        using var rules = Content.Rules.Consult();
        MatchPitcherStatus Pitcher(MatchStart start) => start.batFirstTeam.order.characters.Single(girl => girl.id == Starter).baseballStatus!.PitcherStatus!;
        // A tiredness of 2 takes control and stamina down to eight tenths and leaves the speed of
        // the ball alone.
        var (usual, start) = (Start(), Start(new() { TeamBonuses = false, Tiredness = new Dictionary<ulong, int> { [Starter] = 2 }, AddedSkills = [Shout] }));
        Assert.Equal((Pitcher(usual).control * 8 / 10, Pitcher(usual).stamina * 8 / 10, Pitcher(usual).ballSpeed),
            (Pitcher(start).control, Pitcher(start).stamina, Pitcher(start).ballSpeed));
        // Exactly once for each girl, so nobody has the lent skill twice.
        Assert.All(start.batFirstTeam.order.characters, girl => Assert.Single(girl.skills, skill => skill.skillId == Shout));
        // Shows that the team usually has bonuses; without this, the empty list below would prove
        // nothing about TeamBonuses.
        Assert.NotEmpty(usual.batFirstTeam.skills);
        Assert.Empty(start.batFirstTeam.skills);
        Assert.Equal(GameJson.Write(usual.fieldFirstTeam.order), GameJson.Write(start.fieldFirstTeam.order));
    }
}
