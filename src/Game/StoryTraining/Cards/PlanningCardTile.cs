using Quorvin.SuccessCardGame;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Success;

/// A small version of a practice card: its picture, and a badge for its kind.
public sealed class PlanningCardTile : Component
{
    [Layout] readonly SuccessCardImage card = null!;
    [Layout] readonly Shape badge = null!;
    [Layout] readonly Image kind = null!;

    public void Show(ISuccessPlanningCard shown)
    {
        card.Init(shown, smallCard: true);
        badge.Object.Active = true;
        badge.Fill = SuccessCardResources.ColorOf(shown);
        kind.Picture = SuccessCardResources.GetCardTypeIcon(shown);
    }

    public void ShowBack()
    {
        card.InitCardBack(special: false);
        badge.Object.Active = false;
    }
}
