using Quorvin.Model.Master;
using Quorvin.Success;

namespace Quorvin.SuccessCardGame.UI;

/// The current rank of the run, and the progress to the next one.
public sealed class RunGrade : Component
{
    [Layout] readonly Image rank = null!;
    [Layout] readonly Gauge way = null!, ahead = null!;
    [Layout] readonly Text next = null!;

    int total;

    public void Show(int points)
    {
        total = points;
        rank.Picture = StoryInformation.RankPicture(GradeOf(total));
        way.Value = ShareOf(total);
        ShowPrediction(0);
    }

    /// Animates the change. A new rank is stamped on.
    public void RiseTo(int points)
    {
        int before = GradeOf(total);
        Show(points);
        if (GradeOf(total) <= before) return;
        AudioManager.I.PlaySe(Sound.Stamp);
        rank.Rect.Pop();
    }

    /// Shows the progress with the selected cards.
    public void ShowPrediction(int gain)
    {
        ahead.Value = ShareOf(total + gain);
        var above = SuccessPointGrade.Above(SuccessCardManager.I.StoryId, total);
        bool reached = above != null && total + gain >= above.minimumTotalScore;
        next.Value = above == null ? ""
            : Localize.I.Format(reached ? "SuccessGradeReached" : "SuccessGradeNext", above.minimumTotalScore - total - gain, above.Letter);
        next.Color = Theme.Color(reached ? "grass.700" : "ink.text");
    }

    static int GradeOf(int points) => SuccessPointGrade.Of(SuccessCardManager.I.StoryId, points)?.grade ?? 0;

    // The fraction of the way from the current rank to the next.
    float ShareOf(int points)
    {
        int from = SuccessPointGrade.Of(SuccessCardManager.I.StoryId, total)?.minimumTotalScore ?? 0;
        return SuccessPointGrade.Above(SuccessCardManager.I.StoryId, total) is { } above ? (points - from) / (float)(above.minimumTotalScore - from) : 1;
    }
}
