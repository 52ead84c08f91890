using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// One page of the chapters.
public class StairChapterSeriesTask(int pageNumerator)
    : ApiTask<Chapters>(Get, $"/orivelle_stairs/series/page/{pageNumerator}?denominator={PageDenominator}")
{
    /// Series on a page.
    public static int PageDenominator => SharedConstants.I.orivelleStairs.pageDenominator;

    public int PageNumerator => pageNumerator;
    public Chapters? Chapters => Answer;
}
