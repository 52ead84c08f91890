/*
 * Adds up the points for the plays of the player's team and shows them as one total. During the
 * match Reload counts without inning scores and without bonuses. At the end AddBonuses, run step
 * by step as an enumerator, counts again with the inning scores and raises the total by one bonus
 * after the other. Both go through Show, which applies the bonuses and the limit.
 */
namespace Quorvin.Match.Game.NeoUi;

using System.Collections;
using Quorvin.GUI;

/// The score of a match that counts in a ranking. At the end of the match, its multipliers appear over the field.
public sealed class ScoreDisplay : Component, NeoMatchUiGadget
{
    const int PerMille = 1000;

    [Layout] readonly Text total = null!;
    [Layout] readonly SceneObject bonus = null!;

    /// The record contains a play before it has been shown.
    public ReloadType ReloadType => ReloadType.Delay;

    static Data.Game Match => Context.GameData!;
    static bool Applies => Match.Mode is { Earns: MatchMode.Currency.Score, BringsBonuses: true };

    public void Reload()
    {
        Object.Active = Applies;
        if (Applies) Show(PointsFor(end: null), 0);
    }

    /// <summary>
    /// Applies is asked again here, so that leaving the view doesn't bring up the score in a mode
    /// without one.
    /// </summary>
    public void OnWildView(bool on) => Object.Active = !on && Applies;
    public void OnDramaMode(bool on) => Object.Active = !on && Applies;

    /// Shows the bonuses one after the other, each with its value.
    public IEnumerator AddBonuses()
    {
        if (!Object.ActiveInTree) yield break;
        var (mode, result) = (Match.Mode, Match.resultArg);
        int points = PointsFor(result.InningScores), sum = 0;
        Show(points, sum);
        foreach (var (key, share) in new[] { ("opponentBonus", mode.RivalBonus(result)), ("scoreBonus", mode.ScoreBonus(result)) })
        {
            // A bonus of zero gets no label and costs no waiting time.
            if (share == 0) continue;
            var label = bonus.Copy<Animator>(Object);
            label.Object.Find<Text>("reason").Key = key;
            label.Object.Find<Text>("share").Value = MatchCommon.GetPercentString(share);
            yield return LayoutWait.For(label, "Over");
            label.Object.Destroy();
            // The shares are added up before they are applied: 100 and 50 give 150 per mille of
            // the points, not one on top of the other.
            Show(points, sum += share);
        }
    }

    void Show(int points, int bonuses)
    {
        // Whole numbers, so the fraction is dropped: 333 points with 50 per mille are 333 * 1050 /
        // 1000 = 349. Only a limit above zero caps the result.
        int score = points * (PerMille + bonuses) / PerMille;
        if (Match.Mode.HighestScore(Match.resultArg) is > 0 and var most) score = Math.Min(score, most);
        string words = $"{score:N0}";
        if (words == total.Value) return;
        total.Value = words;
        total.Rect.Pop();
    }

    static int PointsFor(MatchInningScore? end)
    {
        var plays = CheeredPlays.Of(Match.LogicCore.Simulator!.PlayerTeam().ToMatchDetailData()!, Match.playerScore, Match.rivalScore, end);
        return Math.Max(0, Master.MatchGradeEvaluate.Where(row => row.groupId == Match.resultArg.MatchGradeEvaluateGroupId)
            .Sum(row => row.coefficient * plays.GetValueOrDefault(row.playType)));
    }
}
