/*
 * Previews what a list of bonuses does to the players' condition, then closes with true. Show
 * picks the girls whose condition would rise, builds the sentence with WordsFor, and copies a mark
 * for each element and a face for each girl. It works out the new condition itself and applies
 * nothing, so girl.condition must still be the value before the bonuses.
 */
using Quorvin.Model.Enum;
using Quorvin.Model.Master;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.Dialog;

/// An errand has improved the form of some players: shows their positions and their new form. Its sign appears only after the signs were explained.
public sealed class GoodSpiritsDialog : DialogBase<GoodSpiritsDialog, IReadOnlyList<QuestCharacterConditionBonus>, bool>
{
    const int MostNames = 3, Calm = 1, Laughing = 2;

    [Layout] readonly SceneObject signs = null!, signOrigin = null!, faceOrigin = null!;
    [Layout] readonly Text descriptionText = null!;
    [Layout] readonly Button okButton = null!;

    protected override void OnCreated() => okButton.OnOneClick(() => Close(true));

    protected override void OnBackEvent() => Close(true);

    public override void Show(IReadOnlyList<QuestCharacterConditionBonus> bonuses)
    {
        var team = Player.Team.GetTeamCharacters().OrderByDescending(cell => cell.IsStartingMember).Select(cell => cell.Character).OfType<Model.Character>();
        // Only a few girls were involved, so they are shown even if they aren't in the team.
        var club = bonuses.All(bonus => bonus.profileId > 0) ? team.Concat(Player.Character.Characters) : team;
        // Girls who gain nothing, such as those already at the maximum, drop out. The list may
        // hold a girl twice after Concat, and DistinctBy keeps her first entry, which favours the
        // starting members sorted to the front.
        List<Model.Character> girls = [.. club.Where(girl => FormOf(girl) > girl.condition).DistinctBy(girl => girl.CharacterProfileId)];
        // If nobody rises, the bonuses describe themselves instead, one per line.
        descriptionText.Value = (girls.Count > 0 ? WordsFor(girls, bonuses) : string.Join('\n', bonuses.Select(bonus => bonus.RiseText)))
            + (bonuses.Any(bonus => bonus.duration > 0) ? Localize.I.Get("QuestConditionBonusDuration") : "");
        foreach (var element in ElementsOf(bonuses)) signOrigin.Copy<ElementMark>(signs).Element = element;
        foreach (var girl in girls)
        {
            var form = (Condition)FormOf(girl);
            var face = faceOrigin.Copy<RoundSdFace>(signs);
            face.Load(girl.CharacterProfileId, form < Condition.Normal ? Calm : Laughing);
            face.Object.Find<ConditionMark>("form").Condition = form;
        }

        // Matching bonuses add up before the cap: with a levelMax of 5, condition 4 and bonuses of
        // 1 and 2 give 5, not 7.
        int FormOf(Model.Character girl) =>
            Math.Min(girl.condition + bonuses.Where(bonus => bonus.Target(girl)).Sum(bonus => bonus.bonusValue), SharedConstants.I.condition.levelMax);
    }

    static List<Element> ElementsOf(IReadOnlyList<QuestCharacterConditionBonus> bonuses) => !FromSecondDay.HasCome ? []
        : [.. bonuses.Select(bonus => Model.Master.Character.IntToElement(bonus.element)).Where(element => element != Element.None).Distinct()];

    static string WordsFor(List<Model.Character> girls, IReadOnlyList<QuestCharacterConditionBonus> bonuses)
    {
        string names = girls.Count > MostNames ? Localize.I.Format("GoodSpiritsOfMany", girls.Count)
            : Localize.I.List(girls.Select(girl => girl.ProfileMaster?.firstName));
        // Only exactly one distinct element is named. None, or two and more, give the general
        // sentence.
        return ElementsOf(bonuses) is [var element] ? Localize.I.Format("GoodSpiritsOfElement", names, element.GetAttributeDescription())
            : Localize.I.Format("GoodSpiritsOf", names);
    }
}
