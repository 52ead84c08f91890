/*
 * Shows one learner as a card with her number, a thumbnail and a balloon that counts her open
 * exchanges. Setup binds the learner, or hides the card if there is none. After a change of the
 * choice, Renew updates the balloon and the indicators, but rebuilds the thumbnail only if the
 * selected skills differ from those in shown.
 */
namespace Quorvin.Success.SkillSelection;

/// A girl in the overview of those who can learn.
public sealed class SkillLearner : Component
{
    [Layout] readonly Text numberText = null!, balloonText = null!;
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly SceneObject balloon = null!;
    [Layout] readonly Shape balloonPlate = null!;
    [Layout] readonly Image balloonIcon = null!;
    [Layout] readonly SkillIndicatorList skillIndicators = null!;

    Learner? learner;
    /// <summary>
    /// The ids of the selected skills in the thumbnail, in their order, since Renew compares them
    /// as a sequence.
    /// </summary>
    int[] shown = [];

    public event Action? OnSelect;

    // The card in the middle handles taps itself.
    protected override void OnCreated()
    {
        Get<Button>()!.OnOneClick(() => OnSelect?.Invoke());
        (thumbnail.DetailDisplayMode, thumbnail.DetailTabMode) = (CharacterDetailDialog.DisplayMode.ShopCharacter, CharacterDetailDialog.TabMode.Orivelle);
        thumbnail.GetButton().OnOneClick(() => OnSelect?.Invoke());
    }

    public void Setup(Learner? learner, string number)
    {
        this.learner = learner;
        Object.Active = learner != null;
        numberText.Value = number;
        if (learner == null) return;
        Show();
        Renew();
    }

    // Shows her as she will be after the run.
    void Show()
    {
        // Skills is replaced below, so this works on a copy and the learner's character keeps her
        // own list.
        var girl = learner!.Character.Copy();
        shown = [.. learner.Selected.Select(exchange => exchange.Skill!.id)];
        // Built from the inborn and the selected skills only, so a learned skill that is now
        // deselected drops out.
        girl.Skills = [.. girl.InbornSkills, .. shown.Select(id => new Model.Skill { skillId = id, active = true })];
        thumbnail.SetCharacter(girl, skinOn: true);
        thumbnail.SetConditionActive(false);
        Object.InParents<ListItemRectangularStatusMode>()?.SetCharacterInfo(thumbnail);
    }

    public void Renew()
    {
        if (learner == null) return;
        if (!learner.Selected.Select(exchange => exchange.Skill!.id).SequenceEqual(shown)) Show();
        var open = learner.Exchanges.Where(exchange => exchange.IsOpen).ToList();
        balloon.Active = open.Count > 0;
        balloonText.Value = $"{open.Count}";
        // A single rare skill among the open ones changes the colors of the whole balloon.
        bool rare = open.Exists(exchange => exchange.Skill?.RareSkill == true);
        balloonPlate.Fill = Theme.Color(rare ? "accent.500" : "sky.700");
        balloonIcon.Color = balloonText.Color = Theme.Color(rare ? "ink.navy" : "white");
        skillIndicators.SetLearner(learner);
    }
}
