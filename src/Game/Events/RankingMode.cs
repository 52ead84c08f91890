/*
 * Plugs the ranking match into the general match flow: one instance is added to MatchModes at
 * start-up, and its overrides serve the confirmation screen, the start of play and the result
 * screen. The confirmation methods read argRanking from the match argument. Remember copies what
 * the result needs into RankingMatchParam, Take adds the rank from the server's answer, and the
 * score, message and navigation methods then work from that part. The mode has no fields, so what
 * passes between the screens lives in the two arguments. Remember has to run before Take, which
 * looks up the standing by the RankingId stored there.
 */
using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Records;
using Quorvin.Scene.MatchResult;
using Quorvin.Scene.Ranking;

namespace Quorvin.Scene;

/// A match for the score, which counts in a ranking.
public sealed class RankingMode() : MatchMode(MatchCommon.MatchType.RankingMatch)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new RankingMode());

    public override Currency Earns => Currency.Score;
    public override bool BringsExperience => true;
    public override string Icon => "ranking";
    public override string Music => "bgm_028";
    public override string Next => Localize.I.Get("MatchResultDropRewardButtonNextRanking");

    public override FilterSetting.MatchType? ListedAs(uint eventId) => FilterSetting.MatchType.Ranking;

    public override string MusicBefore(MatchConfirmationScene.Argument match) => "bgm_027";
    public override string MusicAfter(MatchResultScene.Argument result) => "bgm_026";

    /// <summary>
    /// Returns the name of the missing argument, or null when nothing is missing. The methods below
    /// that write argRanking! rely on this having been checked.
    /// </summary>
    public override string? Missing(MatchConfirmationScene.Argument match) => match.argRanking == null ? "arg.argRanking" : null;

    /// <summary>
    /// Null as long as no opponent is set, even if argRanking already holds an order.
    /// </summary>
    public override MatchDetailOrder? Opponent(MatchConfirmationScene.Argument match) => match.opponent == null ? null : match.argRanking?.detailEnemyOrder;

    public override string LineUp(MatchConfirmationScene.Argument match) => $"order/ranking/{match.argRanking!.rankingId}";

    public override Dictionary<ulong, int> BonusesOf(MatchConfirmationScene.Argument match, MatchConfirmationUser own) =>
        ScoreBonuses.Of(match.argRanking!.rankingId, own);

    /// <summary>
    /// The total comes from the same ScoreBonuses.Total call that Remember uses. Change both
    /// together, or the result would count another bonus than the one shown here.
    /// </summary>
    public override int ShowTerms(MatchConfirmationScene screen, MatchConfirmationScene.Argument match, MatchConfirmationUser own)
    {
        var ranking = match.argRanking!;
        screen.Part<MatchConfirmationRankingPart>().Set(ranking.difficultyId, ScoreBonuses.Total(BonusesOf(match, own), ranking), ranking.slot);
        return 3;
    }

    public override void ShowPrice(MatchConfirmationScene.Argument match, MatchVsButton button) =>
        button.SetItem("Item::RankingTicket", 1, amount: 1);

    public override void Confirm(MatchConfirmationScene.Argument match, Action start)
    {
        // The last moment, GameEndAt itself, still counts as open. If the ranking has no master
        // row, the comparison with null is false and the match starts.
        if (TimeManager.Now > Master.Ranking.Get((int)match.argRanking!.rankingId)?.GameEndAt) EventNotice.Show();
        else start();
    }

    public override void GoBack(MatchConfirmationScene.Argument match) => RankingTopScene.ChangeScene(match.argRanking!.rankingId);

    public override ApiTask PlayBall(MatchConfirmationScene.Argument match)
    {
        var ranking = match.argRanking!;
        return new RankingMatchPlayballTask(ranking.rankingId, ranking.slot, ranking.ticketType, ranking.difficultyId);
    }

    public override void Begin(MatchConfirmationScene.Argument match, ApiTask playBall)
    {
        // Done before the early return below, so the entry is also recorded when the opponent was
        // known beforehand.
        RankingCommon.SetRankingStatusEntry(match.argRanking!.rankingId);
        // An opponent chosen earlier is kept together with its stadium, weather and order. Only a
        // match without one is filled from the answer, and only if the answer brought a
        // RankingMatch.
        if (match.opponent != null || playBall is not RankingMatchPlayballTask { RankingMatch: { } met }) return;
        // If the answer has no order, isPvp becomes false and detailEnemyOrder null.
        match.opponent = met.GetOpponentMatchConfirmationUser();
        (match.stadiumId, match.weather, match.isPvp, match.argRanking!.detailEnemyOrder) = (met.stadiumId, met.weather, met.order?.isPvp == true, met.order);
    }

    public override void Remember(MatchConfirmationScene.Argument match, MatchResultScene.Argument result)
    {
        // Without ranking data nothing is stored, and a later read of RankingMatchParam creates an
        // empty part with RankingId 0.
        if (match.argRanking is not { } ranking) return;
        // BonusesOf needs the player's own side, which neither argument supplies here, so it is
        // built anew. The total is worked out once and stored, and ScoreBonus later only reads it.
        var own = new MatchConfirmationUser();
        own.SetMyOrivelleMatchData(opponentBatFirst: false);
        result.MatchGradeEvaluateGroupId = ranking.matchGradeEvaluateGroupId;
        // These are the values from before the match, against which the result is compared. The
        // list of best scores is shared with argRanking, not copied, so changing it in between
        // would distort that comparison.
        result.RankingMatchParam = new()
        {
            RankingId = ranking.rankingId,
            RankingTopDisplayedRank = ranking.rankingTopDisplayedRank,
            RankingPreBestScores = ranking.bestScores,
            TotalScoreBonus = ScoreBonuses.Total(BonusesOf(match, own), ranking),
            PreRankingTotalPoint = ranking.rankingTotalPoint,
            DifficultyId = ranking.difficultyId,
            Slot = ranking.slot,
        };
    }

    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result)
    {
        // A rank of 0 stands for an answer without a RankingResult.
        result.RankingMatchParam.AfterRank = answer.RankingResult?.ranked ?? 0;
        // Expiring the cached standing makes UserRankingTask available again, so the ranking page
        // can load the new scores.
        Player.UserRanking.Get(result.RankingMatchParam.RankingId)?.SetExpired();
        // TotalOf reads result.Result, so that has to be filled in by now, or the gain of this
        // match counts as 0.
        Player.ItemObtainingRoute.Current?.UpdateRankingTotalPoint(result.RankingMatchParam.RankingId, TotalOf(result));
    }

    /// <summary>
    /// The total after the match: 1200 points before it and a gainYell of 300 give 1500. Without a
    /// Result it stays at 1200.
    /// </summary>
    static int TotalOf(MatchResultScene.Argument result) => result.RankingMatchParam.PreRankingTotalPoint + (result.Result?.gainYell ?? 0);

    public override int ScoreBonus(MatchResultScene.Argument result) => result.RankingMatchParam.TotalScoreBonus;

    /// <summary>
    /// The slot serves as an index into the bonuses; one beyond the end of the list gives 0.
    /// </summary>
    public override int RivalBonus(MatchResultScene.Argument result) =>
        SharedConstants.I.ranking.opponentScoreBonuses.ElementAtOrDefault((int)result.RankingMatchParam.Slot);

    public override int HighestScore(MatchResultScene.Argument result) =>
        RankingLevels.Find(result.RankingMatchParam.DifficultyId)?.scoreLimit ?? 0;

    public override IEnumerator ShowScore(MatchResultScene screen, MatchResultScene.Argument result)
    {
        // Written before the animation receives the result. If Result is null, the assignment is
        // skipped and RivalBonus isn't called.
        result.Result?.enemyGradeBonus = RivalBonus(result);
        var ranking = result.RankingMatchParam;
        // Without a master row there is no animation, and the coroutine ends at once.
        if (Master.Ranking.Get((int)ranking.RankingId) is { } row)
        {
            string difficulty = Localize.I.Get($"RankingDifficulty{ranking.DifficultyId}");
            // Compares the best scores from before the match with the new gain. Null means that no
            // difficulty was unlocked, and the animation then gets no words for it.
            int? unlocked = RankingDifficultyHelper.GetUnlockDifficultyId(ranking.RankingPreBestScores, result.Result?.gainYell ?? 0);
            yield return screen.Part<ResultAnimationComponent>().Show(screen, result,
                new(difficulty, ranking.RankingPreBestScores, row.highRecordNumber, ranking.RankingTopDisplayedRank, ranking.AfterRank,
                    unlocked is { } level ? RankingDifficultyHelper.WordsOfUnlocked(level) : null));
        }
    }

    public override string Occasion(MatchResultScene.Argument result)
    {
        // Also covers a missing Result, as null doesn't match the pattern.
        if (result.Result is not { yellRewards.Count: > 0 }) return "";
        // Finds the highest threshold reached: with rows at 500, 1000 and 2000 points and a total
        // of 1500, it is 1000. DefaultIfEmpty makes Max return 0 where no row fits, instead of
        // throwing.
        int reached = Master.RankingPointReward
            .Where(row => row.rankingId == result.RankingMatchParam.RankingId && row.requireTotalRankingPoint <= TotalOf(result))
            .Select(row => row.requireTotalRankingPoint).DefaultIfEmpty().Max();
        return Localize.I.Format("MatchResultYellRewardMessageRanking", reached);
    }

    public override void GoOn(MatchResultScene.Argument result) => RankingTopScene.ChangeScene(result.RankingMatchParam.RankingId);
}
