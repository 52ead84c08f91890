/*
 * Puts the old and the new story card side by side, under the header for a changed or for an added
 * card.
 */
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.GUI;

/// A card for story training that an awakening has changed or brought.
public sealed class AwakeningResultTrainingMenu : Component
{
    [Layout] readonly Text beforeCard = null!, afterCard = null!;
    [Layout] readonly SuccessCardImage beforePicture = null!, afterPicture = null!;
    [Layout] readonly SceneObject trainingMenuHeader = null!, plusMenuHeader = null!;

    /// <summary>
    /// Either card may be null and then has a dash as its title. The header follows isAddMenu
    /// alone, not a missing card.
    /// </summary>
    public void ShowDifference(SuccessPlanningCard? before, SuccessPlanningCard? after, bool isAddMenu)
    {
        (beforeCard.Value, afterCard.Value) = (before?.title ?? "-", after?.title ?? "-");
        beforePicture.Init(before, smallCard: true);
        afterPicture.Init(after, smallCard: true);
        (trainingMenuHeader.Active, plusMenuHeader.Active) = (!isAddMenu, isAddMenu);
    }
}
