using Quorvin.Model.Master;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog;

/// An errand has lifted the spirits of some players. Their signs show who they are.
public sealed class GoodSpiritsDialog : DialogBase<GoodSpiritsDialog, IReadOnlyList<QuestCharacterConditionBonus>, bool>
{
    [Layout] readonly SceneObject signs = null!, signOrigin = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(IReadOnlyList<QuestCharacterConditionBonus> bonuses)
    {
        descriptionText.Value = string.Join('\n', bonuses.Select(bonus => bonus.DescriptionText));
        foreach (var element in bonuses.Select(bonus => Model.Master.Character.IntToElement(bonus.element)).Where(element => element != Element.None).Distinct())
            signOrigin.Copy<ElementMark>(signs).Element = element;
    }
}
