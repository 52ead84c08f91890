/*
 * Carries the ids of unlocked chapters; the list is empty by default.
 */
namespace Quorvin.Model.OrivelleStairs;

public class UnlockedChaptersCacheResponse
{
    public List<uint> unlockedChapters = [];
}
