/*
 * Prepares the animation with the card that bursts, the points it costs and a sign for lost
 * friendship.
 */
namespace Quorvin.SuccessCardGame.UI;

/// Late homework bursts, and takes points and friendship with it.
public sealed class HomeworkAnimationController : SuccessCardAnimationController
{
    [Layout] readonly SuccessCardImage card = null!;
    [Layout] readonly CardScoreAnimationController points = null!;
    [Layout] readonly SceneObject intimacy = null!;

    public void Init(ISuccessPlanningCard homework, SuccessCardScore lost, bool sad)
    {
        card.Init(homework, smallCard: false);
        // Hides the whole group if no points are lost, not just its single plates.
        points.Object.Active = !lost.Empty;
        points.SetAllScoreTextsToSameValue(lost);
        intimacy.Active = sad;
    }
}
