using Quorvin.Match;

namespace Quorvin.LocalServer;

/// What the tutorial shows is booked by the usual rules, so that nothing changes when it is over. Once for each school.
static class Taught
{
    /// Without the match before her, there would be nothing to train her with.
    public static void TrainGirl(Call c)
    {
        var (state, lessons) = (c.Save.Tutorial, PlanOf(c));
        // Schools may have her under another number.
        if (state.girlTrained || c.Save.Cards.All.FirstOrDefault(card => card.characterId == lessons.girl) is not { } girl) return;
        state.girlTrained = true;
        // Schools that began with older lessons may lack some of the darumas, and she may be further from her highest level.
        var darumas = Stages.FirstWinRewards(c.Constants.orivelleStairs.tutorialStageId).Where(reward => reward.giftableType == $"{GiftableType.Character}")
            .Select(reward => new MatchReward(reward.giftableType, reward.giftableId, reward.quantity)).ToList();
        Rewards.Give(c, darumas.Where(drop => !c.Save.Materials.materials!.Exists(stack => stack.characterId == drop.giftableId && stack.amount >= drop.quantity)));
        List<CharacterMaterial> dropped =
        [
            .. from drop in darumas
                let stack = c.Save.Materials.materials!.Find(stack => stack.characterId == drop.giftableId)!
                select new CharacterMaterial { id = stack.id, characterId = stack.characterId, amount = drop.quantity },
        ];
        Trainings.Train(c, girl, [], dropped, new());
        girl.AddExperience(girl.GetTotalExpLevelAt(girl.GetMaxLevel()));
        Awakenings.Awaken(c, girl, girl.GetAwakening()!.id, []);
    }

    public static MatchGameSetContent? WinMatch(Call c)
    {
        var state = c.Save.Tutorial;
        if (state.matchWon) return null;
        state.matchWon = true;
        var match = new PendingMatch { id = c.Constants.orivelleStairs.tutorialStageId, startedAt = c.Now, start = SecondMatch(c) };
        c.Save.Stair.stages[match.id].starts++;
        var outcome = MatchOutcome.Of(Replay(c, match.start));
        var first = FirstMatch(c);
        Matches.Count(c, new() { start = first }, MatchOutcome.Of(Replay(c, first)));
        Matches.Count(c, match, outcome);
        // Before it she has scouted the ten and set their line-up.
        Missions.Count(c, MissionType.Gacha, CannedTutorial.Members.Length);
        Missions.Count(c, MissionType.SaveOrder);
        return StairMatches.Settle(c, match, outcome, byChance: false);
    }

    public static MatchReport Replay(Call c, MatchStart match) => c.Server.Umpire.Play(GameJson.Write(match));

    public static MatchStart FirstMatch(Call c) => Start(c, PlanOf(c).first, FirstRival(c), CannedTutorial.TeamBefore(c.Content));

    public static MatchStart SecondMatch(Call c) => Start(c, PlanOf(c).second, SecondRival(c), CannedTutorial.TeamOf(c.Content));

    /// Who waits on the first stage of all until she is beaten.
    public static MatchDetail SecondRival(Call c) =>
        Trained(c, PlanOf(c).second, Fixtures.Detail(c.Content, Master.OrivelleStairsGameStage.Get(c.Constants.orivelleStairs.tutorialStageId)!));

    public static MatchDetail FirstRival(Call c) => Trained(c, PlanOf(c).first, Fixtures.Detail(c.Content, PlanOf(c).first.match));

    public static LessonPlan PlanOf(Call c) => c.Content.Record<LessonPlan>("lessons");

    static MatchDetail Trained(Call c, LessonMatch lesson, MatchDetail rival)
    {
        var squad = c.Content.Table<School>().Get(c.Content.Table<Fixture>().Get(lesson.match)!.schoolId)!.Squad;
        rival.order = Orders.Of(c.Content, squad with
        {
            Members = [.. squad.Members.Select(girl => girl with { Level = girl.Level + (girl.Turn == 0 ? lesson.levels : lesson.pitcherLevels) })],
        });
        return rival;
    }

    static MatchStart Start(Call c, LessonMatch lesson, MatchDetail rival, PlayerTeam team)
    {
        var start = MatchStart.Of(c.Content, rival, Orders.Of(c.Save, CannedTutorial.Starters(team).order!), lesson.Tactics, c.Save.PolicyNote, seed: lesson.match);
        start.forced = lesson.Steps();
        (start.batFirst ? start.batFirstTeam : start.fieldFirstTeam).energyAnInning = lesson.energyAnInning;
        return start;
    }
}
