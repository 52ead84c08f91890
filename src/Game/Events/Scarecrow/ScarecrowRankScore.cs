/*
 * Shows one style of the score; ScarecrowScoreDisplay picks the style by RankScoreLimit and then
 * passes the scores here.
 */
namespace Quorvin.Match.Game.NeoUi.Scarecrow;

using Quorvin.GUI;

/// The look of the score from a certain value on.
public sealed class ScarecrowRankScore : Component
{
    [Layout] readonly Text scoreText = null!;
    [Layout] readonly SceneObject highScoreEffect = null!;

    [Layout] public int RankScoreLimit { get; private set; }

    public void UpdateScore(int from, int to, bool isHighScore)
    {
        highScoreEffect.Active = isHighScore;
        // Stops tweens that still run on the text, so a quick second gain doesn't mix with the
        // first.
        scoreText.Object.KillTweens();
        scoreText.CountTo(from, to);
        scoreText.Rect.Scale = new(1);
        scoreText.Rect.PunchScale(new(0.2f), 0.3f, swings: 2);
    }
}
