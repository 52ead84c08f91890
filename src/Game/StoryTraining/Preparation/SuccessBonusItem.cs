using Quorvin.Model.Master;
using Quorvin.SuccessCardGame.UI;

namespace Quorvin.Success;

/// A girl with a bonus in a story, and the practice card that she brings.
public sealed class SuccessBonusItem : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly SuccessCardImage card = null!;

    public void Show(SuccessBonus bonus)
    {
        thumbnail.SetCharacter(Master.Character.Get(bonus.characterId)?.CreateCharacter(1), skinOn: false);
        thumbnail.SetConditionActive(false);
        card.Init(bonus.PlanningCard, smallCard: false);
    }
}
