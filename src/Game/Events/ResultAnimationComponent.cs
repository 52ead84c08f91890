/*
 * Plays the score part of the result screen. Show fills the texts and badges through Prepare,
 * waits on the screen with IsCompleted as the test and Complete as the way to the end, and then
 * hides the object. Meanwhile the animation calls the two OnCount methods, which read the scores
 * that Prepare has stored, so Prepare has to run first.
 */
using System.Collections;
using Quorvin.Match;

namespace Quorvin.Scene.MatchResult;

/// The score of an event match, and its effect on the school's rank. The layout's animation triggers the counting of each number.
public sealed class ResultAnimationComponent : Component
{
    const float TextCountDuration = 0.5f, PauseBeforeBonuses = 0.2f;

    [Layout] readonly Text textRanking = null!, textGainedScore = null!, textRankingScore = null!, textBorder = null!, textRankup = null!, textClass = null!;
    [Layout] readonly Badge badgeWinBonus = null!, badgeOpponentBonus = null!, badgeScoreBonus = null!;
    [Layout] readonly SceneObject highScore = null!, limit = null!;

    /// <param name="Class">The class in which the score counts.</param>
    /// <param name="Best">The scores that counted before.</param>
    /// <param name="Kept">The number of scores that count.</param>
    /// <param name="Before">The school's rank; 0 for none.</param>
    /// <param name="News">What the score has unlocked. It replaces the next score to beat.</param>
    public sealed record Standing(string Class, List<int>? Best, int Kept, int Before, int After, string? News = null);

    ScoreStanding standing;
    /// <summary>
    /// rawScore is the score before the bonuses, score the one with them.
    /// </summary>
    int rawScore, score;
    Sequence? counting;

    Animator Animator => field ??= Get<Animator>()!;

    /// <summary>
    /// Both conditions count, because a number may still be running when the animation has reached
    /// its end.
    /// </summary>
    public bool IsCompleted => Animator.NormalizedTime >= 1 && !Object.HasTweens();

    public IEnumerator Show(MatchResultScene screen, MatchResultScene.Argument argument, Standing place)
    {
        if (argument.Result is not { } result) yield break;
        Object.Active = true;
        Prepare(argument, result, place);
        yield return screen.Taps(() => IsCompleted, Complete);
        Object.Active = false;
    }

    void Prepare(MatchResultScene.Argument argument, Model.MatchResult result, Standing place)
    {
        var (_, best, kept, before, after, news) = place;
        (rawScore, score, standing) = (argument.RawResultYell, result.gainYell, ScoreStanding.Of(best, result.gainYell, kept));
        // In a mode without bonuses the first two badges get 0; the score bonus follows the mode's
        // own rule.
        bool bonuses = argument.Mode.BringsBonuses;
        var winBonus = MatchCommon.IsExistWinPercent(argument.MatchGradeEvaluateGroupId) ? Badge.Kind.Percent : Badge.Kind.Point;
        badgeWinBonus.Set(bonuses ? YellContent.GetWinBonusPoint(result.gainYellDetails) : 0, winBonus);
        badgeOpponentBonus.Set(bonuses ? result.enemyGradeBonus : 0, Badge.Kind.Percent);
        badgeScoreBonus.Set(argument.Mode.ScoreBonus(argument), Badge.Kind.Percent);
        textClass.Value = place.Class;
        // A school without points has no rank.
        textRanking.Value = after > 0 ? Localize.I.Format("RankingResultRankingAfterFormat", after) : "";
        (textGainedScore.Value, textRankingScore.Value) = ("0", $"{standing.Before:N0}");
        int most = argument.Mode.HighestScore(argument);
        // The first case that fits wins: news, then too few scores (2 of 3 kept asks for more),
        // then a border that already equals the highest possible score, then the border itself. If
        // most is 0, no limit is known and the third case is passed over.
        textBorder.Value = news != null ? $"<color=success.text>{news}</color>" : standing.Count < kept
            ? Localize.I.Format("RankingResultScoreListlessFormat", kept)
            : most > 0 && standing.Border >= most ? Localize.I.Format("RankingResultHarder", place.Class, most)
            : Localize.I.Format("RankingResultBorder", standing.Border);
        // A better rank is a smaller number: from 5 to 3 is a rise of 2. A school that had no rank
        // has 0 before, so its first rank shows no rise.
        textRankup.Object.Active = after > 0 && before > after;
        textRankup.Value = Localize.I.Format("RankingResultRankUpdatedFormat", before - after);
        limit.Active = most > 0 && score >= most;
        // The search includes inactive objects, since the line above may just have hidden the
        // label.
        limit.InChildren<Text>(inactive: true)!.Value = Localize.I.Format("RankingResultLimit", most);
        highScore.Active = score > 0 && standing.IsHighScore;
    }

    public void OnCountGainedScoreUp() => counting = Run(CountGainedScore());
    public void OnCountRankingScoreUp() => Count(textRankingScore, standing.Before, standing.After);

    // Counts up the score of the match, and then the bonuses.
    IEnumerator CountGainedScore()
    {
        // With 1,200 raw and 1,500 in all, it counts to 1,200, pauses, and goes on to 1,500. Equal
        // scores end after the first count.
        yield return Count(textGainedScore, 0, rawScore);
        if (rawScore == score) yield break;
        yield return Wait.Seconds(PauseBeforeBonuses);
        yield return Count(textGainedScore, rawScore, score);
    }

    Tween Count(Text text, int from, int to) => Tweens.Number(from, to, TextCountDuration, value => text.Value = $"{MathF.Round(value):N0}", this);

    public void Complete()
    {
        Animator.Play(Animator.State, 1);
        // Stopped as well as the tweens: after a tap during the pause, the second count would
        // otherwise still start and overwrite the final numbers written below.
        counting?.Stop();
        Object.KillTweens();
        (textGainedScore.Value, textRankingScore.Value) = ($"{score:N0}", $"{standing.After:N0}");
    }
}
