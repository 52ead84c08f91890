/*
 * Adds itself to the match modes at startup and carries a scarecrow match from its confirmation to
 * its result. Before the match, it reads the event from match.argScarecrow. Remember then stores
 * the class, old rank and old scores in result.ScarecrowMatchParam, and Take adds the new rank and
 * the score logs. ShowScore, Breakdown, Occasion and GoOn read from that part, so Remember has to
 * come before Take, and Take before those that show the result.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Scene.MatchResult;

namespace Quorvin.Scene;

/// A match against the scarecrow. The scripts count its score.
public sealed class ScarecrowMode() : MatchMode(MatchCommon.MatchType.Scarecrow)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new ScarecrowMode());

    public override Currency Earns => Currency.Score;
    public override bool BringsExperience => true;
    public override bool ShowsRivalGrade => false;
    public override bool BringsBonuses => false;
    public override string Music => "bgm_028";
    public override string Next => Localize.I.Get("ScarecrowBack");

    /// <summary>
    /// GoBack and PlayBall use argScarecrow without a check, so they depend on this test having
    /// passed.
    /// </summary>
    public override string? Missing(MatchConfirmationScene.Argument match) => match.argScarecrow == null ? "arg.argScarecrow" : null;

    public override int ShowTerms(MatchConfirmationScene screen, MatchConfirmationScene.Argument match, MatchConfirmationUser own)
    {
        screen.Part<ScarecrowRegulationPart>().Init(ScarecrowRegulationPart.RankingTypeOf(own));
        return 1;
    }

    /// The tickets are paid on the scarecrow's own page.
    public override void ShowPrice(MatchConfirmationScene.Argument match, MatchVsButton button) => button.SetConsumptionResource(0, 0);

    /// <summary>
    /// The event may have closed while the confirmation was open, so this is checked again before
    /// the start.
    /// </summary>
    public override void Confirm(MatchConfirmationScene.Argument match, Action start)
    {
        if (Player.Scarecrow.Opened) start();
        else EventNotice.Show();
    }

    public override void GoBack(MatchConfirmationScene.Argument match) => ScarecrowTopScene.ChangeScene(match.argScarecrow!.scarecrowId);

    public override ApiTask PlayBall(MatchConfirmationScene.Argument match)
    {
        // The class and the grade score come from the same newly built team, so the two sent to
        // the server agree.
        var own = OwnTeam();
        return new ScarecrowPlayballTask(match.argScarecrow!.scarecrowId,
            ScarecrowRegulationPart.RankingTypeOf(own) == SharedConstants.I.scarecrow.rankingType.feather, own.teamGradeScore);
    }

    public static MatchConfirmationUser OwnTeam()
    {
        var own = new MatchConfirmationUser();
        own.SetMyOrivelleMatchData(opponentBatFirst: false);
        return own;
    }

    public override int? Score => LuaHelper.GetScarecrowScore();

    public override void Remember(MatchConfirmationScene.Argument match, MatchResultScene.Argument result)
    {
        if (match.argScarecrow is not { } scarecrow) return;
        // The rankings hold one entry for each class, and only the one in which this team counts
        // is compared later.
        int type = ScarecrowRegulationPart.RankingTypeOf(OwnTeam());
        // Null if the school has no entry in this class; the rank then becomes 0 and the old
        // scores null.
        var before = scarecrow.rankings.Find(ranking => ranking.rankingType == type);
        result.MatchGradeEvaluateGroupId = scarecrow.matchGradeEvaluateGroupId;
        result.ScarecrowMatchParam = new()
        {
            ScarecrowId = scarecrow.scarecrowId,
            RankingType = type,
            ScarecrowTopDisplayedRank = before?.rank ?? 0,
            PreScarecrowMatchCount = scarecrow.matchCount,
            ScarecrowPreBestScores = before?.highScoreRecords,
        };
    }

    /// The scripts know the achievements; the server's rewards depend only on the number of matches.
    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        // The cached boards don't include this score yet.
        var types = SharedConstants.I.scarecrow.rankingType;
        // Both boards expire, whichever class the match counted in.
        foreach (int type in new[] { types.all, types.feather }) Player.ScarecrowRanking.Get((uint)type)?.SetExpired();
        int own = result.ScarecrowMatchParam.RankingType;
        // An answer without this class gives 0, which the result screen takes as no rank.
        result.ScarecrowMatchParam.AfterRank = answer.ScarecrowResult?.rankings.Find(ranking => ranking.rankingType == own)?.rank ?? 0;
        // The result must already be set here, as its score, rewards and details are filled in
        // below.
        var won = result.Result!;
        var groupId = Master.Scarecrow.Get((int)result.ScarecrowMatchParam.ScarecrowId)?.matchGradeEvaluateGroupId;
        // Kept in the part too, because Breakdown needs the logs by level, while the details below
        // add all levels together.
        var logs = result.ScarecrowMatchParam.ScarecrowScoreLogs = LuaHelper.GetScarecrowScoreLogs();
        (won.gainYell, won.yellRewards) = (LuaHelper.GetScarecrowScore(), won.matchTimesRewards);
        // Adds up the counts for each evaluation row: 2 hits logged at one level and 1 at the next
        // become a single detail with 3. A play type without a row in this event's group is left
        // out.
        won.gainYellDetails =
        [
            .. from log in logs
               let row = Master.MatchGradeEvaluate.FirstOrDefault(row => row.groupId == groupId && row.playType == log.playType)
               where row != null
               group log.count by row.id into same
               select new MatchYellDetail { id = same.Key, count = same.Sum() },
        ];
    }

    public override IEnumerator ShowScore(MatchResultScene screen, MatchResultScene.Argument result)
    {
        var round = result.ScarecrowMatchParam;
        // Without the master row the number of scores that count is unknown, so the score is not
        // shown.
        if (Master.Scarecrow.Get((int)round.ScarecrowId) is not { } row) yield break;
        string name = Localize.I.Get(round.RankingType == SharedConstants.I.scarecrow.rankingType.feather ? "ScarecrowFeather" : "ScarecrowAll");
        yield return screen.Part<ResultAnimationComponent>().Show(screen, result,
            new(name, round.ScarecrowPreBestScores, row.highRecordNumber, round.ScarecrowTopDisplayedRank, round.AfterRank));
    }

    /// The scarecrow gets stronger during the match.
    public override IEnumerable<MatchGetPtBreakdownListDialog.Line> Breakdown(MatchResultScene.Argument result)
    {
        var rows = Master.MatchGradeEvaluate.Where(row => row.groupId == result.MatchGradeEvaluateGroupId).ToList();
        // Without logs there are no lines. The levels come in the order in which they first appear
        // in the logs.
        foreach (var level in (result.ScarecrowMatchParam.ScarecrowScoreLogs ?? []).GroupBy(log => log.enemyLevel))
        {
            // A heading for the level, without a value of its own.
            yield return new(Localize.I.Format("ScarecrowEnemyLevelDetailFormat", level.Key), null);
            // Plays are summed within the level and sorted by type; those without a row or a line
            // are passed over.
            foreach (var plays in level.GroupBy(log => log.playType).OrderBy(plays => plays.Key))
                if (rows.Find(row => row.playType == plays.Key) is { } row && ButtonYellDetail.LineOf(row, plays.Sum(log => log.count)) is { } line)
                    yield return line;
        }
    }

    /// <summary>
    /// The stored count is from before this match, so after 4 earlier matches the message says 5.
    /// Without rewards there is no message.
    /// </summary>
    public override string Occasion(MatchResultScene.Argument result) => result.Result is not { yellRewards.Count: > 0 } ? "" :
        Localize.I.Format("MatchResultYellRewardMessageScarecrow", result.ScarecrowMatchParam.PreScarecrowMatchCount + 1);

    /// <summary>
    /// Passes the class of the match along with the event to the scarecrow's page.
    /// </summary>
    public override void GoOn(MatchResultScene.Argument result) =>
        ScarecrowTopScene.ChangeScene(new ScarecrowTopScene.Argument(result.ScarecrowMatchParam.ScarecrowId, result.ScarecrowMatchParam.RankingType));
}
