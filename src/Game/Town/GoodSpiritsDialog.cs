using Quorvin.Model.Master;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog;

/// An errand has lifted the spirits of some players: names and faces of whom it helps in the team. Their sign follows once signs mean something.
public sealed class GoodSpiritsDialog : DialogBase<GoodSpiritsDialog, IReadOnlyList<QuestCharacterConditionBonus>, bool>
{
    const int MostFaces = 8, MostNames = 3, Laughing = 2;

    [Layout] readonly SceneObject signs = null!, signOrigin = null!, faceOrigin = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(IReadOnlyList<QuestCharacterConditionBonus> bonuses)
    {
        List<Model.Character> girls = [.. Player.Team.GetTeamCharacters().OrderByDescending(cell => cell.IsStartingMember).Select(cell => cell.Character)
            .OfType<Model.Character>().Where(girl => bonuses.Any(bonus => bonus.Target(girl)))];
        descriptionText.Value = girls.Count > 0 ? WordsFor(girls, bonuses) : string.Join('\n', bonuses.Select(bonus => bonus.DescriptionText));
        foreach (var element in ElementsOf(bonuses)) signOrigin.Copy<ElementMark>(signs).Element = element;
        foreach (var girl in girls.Take(MostFaces)) faceOrigin.Copy<RoundSdFace>(signs).Load(girl.CharacterProfileId, Laughing);
    }

    static List<Element> ElementsOf(IReadOnlyList<QuestCharacterConditionBonus> bonuses) => !FromSecondDay.HasCome ? []
        : [.. bonuses.Select(bonus => Model.Master.Character.IntToElement(bonus.element)).Where(element => element != Element.None).Distinct()];

    static string WordsFor(List<Model.Character> girls, IReadOnlyList<QuestCharacterConditionBonus> bonuses)
    {
        string names = Localize.I.List(girls.Take(MostNames).Select(girl => girl.ProfileMaster?.firstName));
        if (girls.Count > MostNames) names = Localize.I.Format("GoodSpiritsOfMore", names, girls.Count - MostNames);
        string helped = ElementsOf(bonuses) is [var element] ? Localize.I.Format("GoodSpiritsOfElement", names, element.GetAttributeDescription())
            : Localize.I.Format("GoodSpiritsOf", names);
        return helped + (bonuses.Any(bonus => bonus.duration > 0) ? Localize.I.Get("QuestConditionBonusDuration") : "");
    }
}
