using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Network;

/// The chapters opened since the last look.
public class StairGetUnlockedChaptersCacheTask() : ApiTask<UnlockedChaptersCacheResponse>(Get, "/orivelle_stairs/chapters/cache")
{
    public List<uint> UnlockedChapters => Answer?.unlockedChapters ?? [];

    protected override void UpdateModel() => Player.ItemObtainingRoute.UnlockChapters(UnlockedChapters);
}
