namespace Quorvin.Match.Game.NeoUi.Scarecrow;

using System.Numerics;

/// Lets each gain jump up somewhere in its field.
public sealed class ScarecrowPopScoreDisplay : Component
{
    const float Seconds = 0.3f;

    [Layout] readonly SceneObject originItem = null!;

    int lastUpdatedScore;

    public void PopScore(int score)
    {
        if (score <= lastUpdatedScore) return;
        var item = originItem.Copy<Text>(Object);
        item.Value = $"+{score - lastUpdatedScore:N0}pt";
        item.Rect.Position = (new Vector2(World.Random.NextSingle(), World.Random.NextSingle()) - new Vector2(0.5f)) * Rect.Size;
        item.After(Seconds, item.Object.Destroy);
        lastUpdatedScore = score;
    }
}
