/*
 * Shows how a match changed the school's points, then moves a gauge to the new distance from the
 * next class. ShowCompetitionMatchResult writes the texts at once and starts SetNextClassNotice,
 * which advances the gauge frame by frame and, on a change of class, runs it towards one end
 * before it switches to the new class. Complete only sets a flag that the gauge loops check, so a
 * skipped animation still passes through the same final steps. IsCompleted turns true at the end
 * of those steps.
 */
using System.Collections;
using Quorvin.Model.Master;
using Quorvin.Scene.Competition;

namespace Quorvin.Scene.MatchResult;

/// The points from a match of a tournament, and the distance to the next class.
public sealed class CompetitionResultContent : Component
{
    const float GaugeStep = 0.01f;
    const int GaugeSteps = 20;

    [Layout] readonly ClassIcon classIcon = null!;
    [Layout] readonly Text className = null!, matchLabel = null!, changedPointByMatch = null!, orderCorrection = null!,
        totalLabel = null!, totalChangedPoint = null!, currentPoint = null!, nextLabel = null!, nextPoint = null!;
    [Layout] readonly Gauge nextPointGauge = null!;
    [Layout] readonly SceneObject correction = null!, total = null!, classUp = null!, classDown = null!, matchTimeReward = null!;
    [Layout] readonly GiftableObjectIcon matchTimeRewardIcon = null!;
    [Layout] readonly Text matchTimeRewardAmount = null!;

    bool skipped;

    public bool IsCompleted { get; private set; }

    /// <param name="win">Null after a draw.</param>
    public void ShowCompetitionMatchResult(MatchResultScene.Argument argument, bool? win)
    {
        var part = argument.CompetitionParam;
        var (result, match) = (part.CompetitionResult ?? new(), part.MatchInformation);
        Object.Active = true;
        ShowClass(part.BeforeClass);
        totalChangedPoint.Value = CompetitionMatch.FormatPoint(result.ChangedPoint, withSign: true);
        // A draw or missing match data counts as 0 points, before any correction is added.
        int byMatch = win switch { true => match?.PointsForVictory, false => match?.LosePoint, _ => 0 } ?? 0, added = GetCorrection(part, win);
        correction.Active = added != 0;
        // The total appears only if it differs from the match points: 30 from the match and a
        // change of 35 show it, a change of 30 doesn't.
        total.Active = result.ChangedPoint != byMatch;
        orderCorrection.Value = CompetitionMatch.FormatPoint(added, withSign: true);
        changedPointByMatch.Value = CompetitionMatch.FormatPoint(byMatch, withSign: true);
        if (win == null) matchLabel.Value = Localize.I.Get("CompetitionResultDraw");
        // Fewer points arrived than the parts add up to, for example a change of 20 where 30 + 5
        // were due.
        if (result.ChangedPoint < byMatch + added) totalLabel.Value = Localize.I.Get("CompetitionResultLimited");
        currentPoint.Value = CompetitionMatch.FormatPoint(result.Point, withSign: false);
        matchTimeReward.Active = argument.Result?.matchTimesRewards.Count > 0;
        if (argument.Result?.matchTimesRewards is [var first, ..])
        {
            matchTimeRewardIcon.SetGiftItem(first.giftableType, first.giftableId, 0);
            matchTimeRewardAmount.Value = $"+{first.quantity:N0}";
        }
        Run(SetNextClassNotice(part, result));
    }

    /// <summary>
    /// The team's correction applies to a win and a defeat alike, the one from the challenge tags
    /// only to a win, and neither to a draw.
    /// </summary>
    static int GetCorrection(CompetitionParts.CompetitionPart part, bool? win)
    {
        if (win == null) return 0;
        int team = Player.Team.Data?.order?.PointCorrection ?? 0;
        return win.Value ? team + part.ChallengeTagPointCorrection : team;
    }

    void ShowClass(CompetitionClass? row)
    {
        if (row == null) return;
        classIcon.SetClass(row);
        className.Value = row.title;
    }

    IEnumerator SetNextClassNotice(CompetitionParts.CompetitionPart part, CompetitionResult result)
    {
        var (before, after) = (part.BeforeClass, result.CompetitionClass);
        nextPoint.Value = "";
        classUp.Active = classDown.Active = false;
        int inClass = part.BeforePoint - (before?.borderPoint ?? 0);
        // Without a class change, the whole is the old points in the class, the change and what is
        // still missing. With a border of 100, 130 points before, +20 and 50 missing, that is 30
        // of 30 + 20 + 50, so 0.3. A change of class starts close to the end that the gauge will
        // cross.
        nextPointGauge.Value = part.ClassUp ? 0.9f : part.ClassDown ? 0.1f : Share(inClass, inClass + result.ChangedPoint + result.PointForNextClass);
        if (part.ClassChanged)
        {
            float way = part.ClassUp ? GaugeStep : -GaugeStep;
            // Stops before the gauge would reach 0 or 1.
            while (!skipped && nextPointGauge.Value + way is > 0 and < 1)
            {
                yield return null;
                nextPointGauge.Value += way;
            }
            // A rise enters the new class from its lower end, a drop from its upper end, so the
            // gauge restarts at the opposite side.
            nextPointGauge.Value = part.ClassUp ? 0 : 1;
            ShowClass(after);
            (classUp.Active, classDown.Active) = (part.ClassUp, part.ClassDown);
        }
        int reached = result.Point - (after?.borderPoint ?? 0);
        // Measured from the border of the class after the match: with 150 points, a border of 100
        // and 50 missing, the gauge ends at 50 of 100, so 0.5.
        var (from, to) = (nextPointGauge.Value, Share(reached, reached + result.PointForNextClass));
        for (int i = 1; !skipped && i <= GaugeSteps; i++)
        {
            nextPointGauge.Value = float.Lerp(from, to, i / (float)GaugeSteps);
            yield return null;
        }
        // Set outside the loop too, because a skip can leave the loop before its last step.
        nextPointGauge.Value = to;
        nextPointGauge.Object.Active = result.PointForNextClass > 0;
        // Explains why points were won that don't count.
        string? limit = Player.Competition.CurrentCompetition is { } competition ? StatusDisplayWithNotice.LimitAt(competition, result.Point) : null;
        if (limit != null) nextLabel.Value = limit;
        nextPoint.Object.Active = limit == null;
        nextPoint.Value = result.PointForNextClass > 0 ? CompetitionMatch.FormatPoint(result.PointForNextClass, withSign: false) : "-";
        IsCompleted = true;
    }

    /// <summary>
    /// An empty range gives 0 instead of a division by zero, and values outside the range are held
    /// at its ends.
    /// </summary>
    static float Share(int part, int whole) => whole > 0 ? Math.Clamp((float)part / whole, 0, 1) : 0;

    /// All animations jump to their end in the next frame.
    public void Complete() => skipped = true;
}
