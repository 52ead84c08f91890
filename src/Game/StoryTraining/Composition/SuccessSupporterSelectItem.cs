/*
 * Draws one row of the supporter list and reports a press on it through OnSelect. SetSupporter may
 * run again for another supporter when the list reuses the row, so OnCreated attaches the buttons
 * once and they read the supporter field when pressed. Visitors can be shown by skills, through
 * ShowSkills, or by cards like the others.
 */
namespace Quorvin.Success;

/// A possible supporter for a training run.
public sealed class SuccessSupporterSelectItem : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text nameText = null!, noSkillText = null!;
    [Layout] readonly SceneObject sisterSchoolLabel = null!, successGroup = null!, participationGroup = null!, overSkillText = null!;
    [Layout] readonly SkillTitle[] skills = [];
    [Layout] readonly PlanningCardSummary[] cards = [];
    [Layout] readonly Button chooseButton = null!;

    Supporter supporter = new();

    public event Action<Supporter>? OnSelect;

    protected override void OnCreated()
    {
        (thumbnail.DetailDisplayMode, thumbnail.DetailTabMode) = (CharacterDetailDialog.DisplayMode.ShopCharacter, CharacterDetailDialog.TabMode.Orivelle);
        // The whole row can be pressed.
        Button[] ways = [Get<Button>()!, chooseButton, thumbnail.GetButton(), .. cards.Select(card => card.ProvideButton())];
        foreach (var way in ways) way.OnOneClick(() => OnSelect?.Invoke(supporter));
    }

    /// <param name="skillView">For a visitor, shows the skills that she can learn in the story instead of her cards.</param>
    public void SetSupporter(Supporter shown, int storyId, bool skillView)
    {
        supporter = shown;
        nameText.Value = shown.fullName;
        sisterSchoolLabel.Active = shown.isFriend;
        // Only visitors have the skill view, so captains show their cards whatever the caller asks
        // for.
        skillView &= shown.isVisitor;
        (successGroup.Active, participationGroup.Active) = (!skillView, skillView);
        if (skillView) ShowSkills(storyId);
        if (shown.supportCharacter is not { } girl) return;
        thumbnail.SetCharacter(girl, skinOn: true);
        thumbnail.SetConditionActive(false);
        PlanningCardSummary.ShowAll(cards, girl, PlanningCardSummary.OwnerType.Supporter);
    }

    void ShowSkills(int storyId)
    {
        // Null when she has no practice on record, and then no skill is left out below.
        int? learned = Player.Visitor.GetById(supporter.id)?.practice?.learnableSkillId;
        // A visitor who isn't a friend offers nothing, and noSkillText then gives that as the
        // reason.
        var offered = !supporter.isFriend ? [] : supporter.supportCharacter?.GetLearnableSkills(storyId, visitor: true).Where(skill => skill.id != learned)
            .OrderByDescending(skill => skill.gradePoint).ToList() ?? [];
        skills.Fill(offered, (title, skill) => title.SetSkill(skill));
        // With 5 skills offered and 3 titles, 2 don't fit and the label appears.
        overSkillText.Active = offered.Count > skills.Length;
        noSkillText.Value = offered.Count > 0 ? "" : Localize.I.Get(supporter.isFriend ? "StoryTrainingNothingToLearn" : "StoryTrainingNotSister");
    }
}
