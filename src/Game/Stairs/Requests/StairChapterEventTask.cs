using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The chapters that are open for a while only.
public class StairChapterEventTask() : ApiTask<Chapters>(Get, "/orivelle_stairs/series/event")
{
    public Chapters? Chapters => Answer;
}
