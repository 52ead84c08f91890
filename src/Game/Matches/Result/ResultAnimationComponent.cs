/*
 * Shows what a ranking or scarecrow match earned and how it changes the event total and the rank.
 * Show activates the page, Prepare fills the texts and badges and stores the scores, and the
 * screen's Taps then waits for the player. Meanwhile the animation's callbacks count the numbers
 * up from the stored fields, so Prepare has to run before them. A tap before the end calls
 * Complete, which jumps to the final numbers, and a tap after it closes the page.
 */
using System.Collections;
using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The score of an event's match, and where it takes the school. The layout's animation says when each number counts up.
public sealed class ResultAnimationComponent : Component
{
    const float TextCountDuration = 0.5f, PauseBeforeBonuses = 0.2f;

    [Layout] readonly Text textRanking = null!, textGainedScore = null!, textRankingScore = null!, textBorder = null!, textRankup = null!, textClass = null!;
    [Layout] readonly Badge badgeWinBonus = null!, badgeOpponentBonus = null!, badgeScoreBonus = null!;
    [Layout] readonly SceneObject highScore = null!;

    ScoreStanding standing;
    int rawScore, score;
    Sequence? counting;

    Animator Animator => field ??= Get<Animator>()!;

    /// <summary>
    /// Taps reads this to tell a tap that finishes the animation from one that leaves the page. A
    /// number still counting keeps it false.
    /// </summary>
    public bool IsCompleted => Animator.NormalizedTime >= 1 && !Object.HasTweens();

    public IEnumerator Show(MatchResultScene screen, MatchResultScene.Argument argument)
    {
        Object.Active = true;
        if (Prepare(argument)) yield return screen.Taps(() => IsCompleted, Complete);
        Object.Active = false;
    }

    /// False when there is no such event any more.
    bool Prepare(MatchResultScene.Argument argument)
    {
        var (ranking, scarecrow, result) = (argument.RankingMatchParam, argument.ScarecrowMatchParam, argument.Result);
        bool isRanking = argument.Mode is RankingMode;
        int? kept = isRanking ? Master.Ranking.Get((int)ranking.RankingId)?.highRecordNumber : Master.Scarecrow.Get((int)scarecrow.ScarecrowId)?.highRecordNumber;
        // Without event data or a result there is nothing to count, so Show leaves the page
        // without waiting for a tap.
        if (kept is not { } most || result == null) return false;
        var (best, before, after) = isRanking
            ? (ranking.RankingPreBestScores, ranking.RankingTopDisplayedRank, ranking.AfterRank)
            : (scarecrow.ScarecrowPreBestScores, scarecrow.ScarecrowTopDisplayedRank, scarecrow.AfterRank);
        (rawScore, score, standing) = (argument.RawResultYell, result.gainYell, ScoreStanding.Of(best, result.gainYell, most));
        badgeWinBonus.Set(isRanking ? YellContent.GetWinBonusPoint(result.gainYellDetails) : 0, MatchCommon.IsExistWinPercent(argument.MatchGradeEvaluateGroupId) ? Badge.Kind.Percent : Badge.Kind.Point);
        badgeOpponentBonus.Set(isRanking ? result.enemyGradeBonus : 0, Badge.Kind.Percent);
        badgeScoreBonus.Set(isRanking ? ranking.TotalScoreBonus : 0, Badge.Kind.Percent);
        textClass.Value = Localize.I.Get(isRanking ? $"RankingDifficulty{ranking.DifficultyId}"
            : scarecrow.RankingType == SharedConstants.I.scarecrow.rankingType.feather ? "ScarecrowFeather" : "ScarecrowAll");
        // Without a single point nobody has a place.
        textRanking.Value = after > 0 ? Localize.I.Format("RankingResultRankingAfterFormat", after) : "";
        (textGainedScore.Value, textRankingScore.Value) = ("0", $"{standing.Before:N0}");
        textBorder.Value = standing.Count < most ? Localize.I.Format("RankingResultScoreListlessFormat", most) : Localize.I.Format("RankingResultBorder", standing.Border);
        // A smaller number is a better rank, so going from 12 to 9 shows a rise of 3.
        textRankup.Object.Active = after > 0 && before > after;
        textRankup.Value = Localize.I.Format("RankingResultRankUpdatedFormat", before - after);
        // While the event still has a free place, ScoreStanding reports a high score even for 0,
        // so 0 is excluded here.
        highScore.Active = score > 0 && standing.IsHighScore;
        return true;
    }

    public void OnCountGainedScoreUp() => counting = Run(CountGainedScore());
    /// <summary>
    /// With two scores kept, 50 and 30, a new 40 replaces the 30, and this counts from 80 to 90.
    /// </summary>
    public void OnCountRankingScoreUp() => Count(textRankingScore, standing.Before, standing.After);

    // What the match was worth, and then the bonuses.
    IEnumerator CountGainedScore()
    {
        yield return Count(textGainedScore, 0, rawScore);
        if (rawScore == score) yield break;
        yield return Wait.Seconds(PauseBeforeBonuses);
        yield return Count(textGainedScore, rawScore, score);
    }

    Tween Count(Text text, int from, int to) => Tweens.Number(from, to, TextCountDuration, value => text.Value = $"{MathF.Round(value):N0}", this);

    public void Complete()
    {
        Animator.Play(Animator.State, 1);
        // Killing the tweens alone isn't enough: during the pause the coroutine would go on and
        // start the bonus count over the final numbers.
        counting?.Stop();
        Object.KillTweens();
        (textGainedScore.Value, textRankingScore.Value) = ($"{score:N0}", $"{standing.After:N0}");
    }
}
