/*
 * Animates a gain of youth points, which may cross several ranks. Fire cuts the gain into one part
 * per rank, shows the state before the match and starts Fill, which advances the gauge frame by
 * frame. Complete shows the final state; Fill calls it at its end, and a call from elsewhere cuts
 * the animation short, because Fill stops once IsCompleted is set. The parts and the starting rank
 * are kept in fields, so that both can work out the rank to show.
 */
using System.Collections;

namespace Quorvin.Scene.Stair;

/// Fills the gauge of the school rank with the points from a match, rank by rank.
public sealed class YouthPointGainingComponent : Component
{
    const int GainingFrames = 30, ThousandthsOfNoBonus = 1000;

    [Layout] readonly Gauge progressBar = null!;
    [Layout] readonly Text textYouthRank = null!, textRemaining = null!, textYouthRankMax = null!, textBonus = null!, textGained = null!;
    [Layout] readonly SceneObject objectBonusBase = null!, objectYouthRankupAnimation = null!;

    List<OneTimeData> dataForYouthRankup = [];
    /// <summary>
    /// The first is the rank before the gain and stays fixed during the animation. The second
    /// follows the display and keeps RankUp from running twice for one rank.
    /// </summary>
    int internalYouthRank, shownRank;

    /// A text announces that another match like this one is enough for the next rank. Until then, the gauge is enough.
    bool isNear;

    /// A part of the animation that stays within one rank.
    readonly record struct OneTimeData(int From, int To, int Max);

    /// The animation is complete.
    public bool IsCompleted { get; private set; } = true;

    /// The player has the maximum number of points.
    public static bool IsExcessiveYouthPoint(int preYouthPoint, int preYouthRank) => YouthUtility.GetGrowth(preYouthRank) is not { } row
        || preYouthPoint >= row.youthPoint;

    /// Shows the current state without an animation.
    public void Set(int youthPoint, int youthRank)
    {
        objectBonusBase.Active = objectYouthRankupAnimation.Active = false;
        // The rank comes first because ShowPoints names the next rank from shownRank.
        ShowYouthRank(youthRank);
        ShowPoints(new(0, youthPoint, YouthUtility.GetGrowth(youthRank)?.youthPoint ?? 0), youthPoint);
        textGained.Value = "";
    }

    /// <param name="bonusRate">In tenths of a percent.</param>
    public void Fire(int youthPointGaining, int preYouthPoint, int preYouthRank, int bonusRate)
    {
        if (youthPointGaining <= 0) return;
        dataForYouthRankup = Split(youthPointGaining, preYouthPoint, preYouthRank);
        // Has to be known before Set, which decides by it whether the remaining points are shown.
        // With 70 points missing after a gain of 150, the text appears.
        isNear = dataForYouthRankup[^1].Max - dataForYouthRankup[^1].To <= youthPointGaining;
        Set(preYouthPoint, preYouthRank);
        objectBonusBase.Active = bonusRate > ThousandthsOfNoBonus;
        // A rate of 1500 is shown as ×1.5. At 1000 the base of the bonus stays hidden.
        textBonus.Value = $"×{bonusRate / (float)ThousandthsOfNoBonus:0.#}";
        (internalYouthRank, IsCompleted) = (preYouthRank, false);
        AudioManager.I.PlaySe(Sound.Gauge);
        Run(Fill());
    }

    // The highest rank has nothing to fill.
    static List<OneTimeData> Split(int gain, int point, int rank)
    {
        var parts = new List<OneTimeData>();
        // With 80 of 100 points, a gain of 150 gives the part 80 to 100 and leaves 130, which fill
        // 0 to 130 of the next rank's 200.
        for (; !YouthUtility.IsYouthRankMax(rank)
            && YouthUtility.GetGrowth(rank) is { } row; (gain, point, rank) = (gain - row.youthPoint + point, 0, rank + 1))
        {
            parts.Add(new(point, Math.Min(point + gain, row.youthPoint), row.youthPoint));
            // A rank that is filled exactly doesn't end here: the next one follows with an empty
            // part, so the rank still goes up.
            if (point + gain < row.youthPoint) return parts;
        }
        // Stands for the highest rank. Its Max of 0 makes ShowPoints fill the gauge, and the list
        // is never empty for Fire and Complete.
        parts.Add(default);
        return parts;
    }

    IEnumerator Fill()
    {
        int gained = 0;
        for (int i = 0; i < dataForYouthRankup.Count; i++)
        {
            var part = dataForYouthRankup[i];
            if (i > 0) RankUp(internalYouthRank + i);
            // Gains below 30 points would give a step of 0 and an endless loop, hence at least 1.
            int step = Math.Max(1, (part.To - part.From) / GainingFrames);
            for (int now = part.From; now < part.To; now = Math.Min(part.To, now + step))
            {
                ShowPoints(part, now);
                textGained.Value = $"+{gained + now - part.From}";
                yield return null;
                // Complete may have been called during the pause. Going on would overwrite the
                // final state.
                if (IsCompleted) yield break;
            }
            gained += part.To - part.From;
        }
        Complete();
    }

    public void Complete()
    {
        // Needs an earlier Fire with a positive gain, since it reads the last part. Each part
        // after the first stands for one more rank.
        int ranks = dataForYouthRankup.Count - 1;
        if (ranks > 0) RankUp(internalYouthRank + ranks);
        ShowPoints(dataForYouthRankup[^1], dataForYouthRankup[^1].To);
        textGained.Value = $"+{dataForYouthRankup.Sum(part => part.To - part.From)}";
        AudioManager.I.StopSe();
        IsCompleted = true;
    }

    void RankUp(int rank)
    {
        if (shownRank == rank) return;
        ShowYouthRank(rank);
        // Switching it off first lets the animation start anew when several ranks follow each
        // other.
        objectYouthRankupAnimation.Active = false;
        objectYouthRankupAnimation.Active = true;
    }

    void ShowYouthRank(int rank)
    {
        shownRank = rank;
        textYouthRank.Value = $"{rank}";
        textYouthRankMax.Object.Active = YouthUtility.IsYouthRankMax(rank);
        textRemaining.Object.Active = isNear && !textYouthRankMax.Object.Active;
    }

    void ShowPoints(OneTimeData part, int now)
    {
        progressBar.Value = part.Max > 0 ? (float)now / part.Max : 1;
        textRemaining.Value = Localize.I.Format("YouthRankNext", shownRank + 1, part.Max - now);
    }
}
