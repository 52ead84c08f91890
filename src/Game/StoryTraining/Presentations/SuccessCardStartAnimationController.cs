/*
 * Fills the card images and gives the figures their profile images before the animation runs.
 */
using Quorvin.Match;

namespace Quorvin.SuccessCardGame.UI;

/// Introduces the team and its cards before the start.
public sealed class SuccessCardStartAnimationController : SuccessCardAnimationController
{
    [Layout] readonly SuccessCardImage[] cardImages = [];
    [Layout] readonly DressedFigure[] members = [];

    public void Init(IReadOnlyList<ISuccessPlanningCard> cards, IReadOnlyList<int> profileIds)
    {
        cardImages.Fill(cards, (image, card) => image.Init(card, smallCard: false));
        // With 5 figures and 3 ids, figures 0 to 2 get an image and 3 and 4 are hidden. Surplus
        // ids are ignored.
        for (int i = 0; i < members.Length; i++)
            if (i < profileIds.Count) members[i].SetImage(profileIds[i], mirrored: false);
            else members[i].Object.Active = false;
    }
}
