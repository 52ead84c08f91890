using Quorvin.Model.Master;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog;

/// An errand has lifted the spirits of some players: those of that sign, with the faces of whom it helps in the team.
public sealed class GoodSpiritsDialog : DialogBase<GoodSpiritsDialog, IReadOnlyList<QuestCharacterConditionBonus>, bool>
{
    const int MostFaces = 8, Laughing = 2;

    [Layout] readonly SceneObject signs = null!, signOrigin = null!, faceOrigin = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(IReadOnlyList<QuestCharacterConditionBonus> bonuses)
    {
        descriptionText.Value = string.Join('\n', bonuses.Select(bonus => bonus.DescriptionText));
        foreach (var element in bonuses.Select(bonus => Model.Master.Character.IntToElement(bonus.element)).Where(element => element != Element.None).Distinct())
            signOrigin.Copy<ElementMark>(signs).Element = element;
        foreach (int girl in Player.Team.GetTeamCharacters().OrderByDescending(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Model.Character>()
            .Where(girl => bonuses.Any(bonus => bonus.Target(girl))).Select(girl => girl.CharacterProfileId).Take(MostFaces))
            faceOrigin.Copy<RoundSdFace>(signs).Load(girl, Laughing);
    }
}
