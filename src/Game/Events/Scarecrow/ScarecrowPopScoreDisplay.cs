/*
 * Shows the points won since the last score as a short-lived copy of a template text. The
 * component keeps the highest score it has been given and measures gains from it.
 */
namespace Quorvin.Match.Game.NeoUi.Scarecrow;

using System.Numerics;

/// Each gain pops up at a random place in its area.
public sealed class ScarecrowPopScoreDisplay : Component
{
    const float Seconds = 0.3f;

    [Layout] readonly SceneObject originItem = null!;

    int lastUpdatedScore;

    public void PopScore(int score, bool isNew)
    {
        int gain = score - lastUpdatedScore;
        // Moves even when nothing pops, so after 1200 that isn't new, 1500 pops +300pt.
        lastUpdatedScore = Math.Max(score, lastUpdatedScore);
        if (gain <= 0 || !isNew) return;
        var item = originItem.Copy<Text>(Object);
        item.Value = $"+{gain:N0}pt";
        item.Rect.Position = (new Vector2(World.Random.NextSingle(), World.Random.NextSingle()) - new Vector2(0.5f)) * Rect.Size;
        item.After(Seconds, item.Object.Destroy);
    }
}
