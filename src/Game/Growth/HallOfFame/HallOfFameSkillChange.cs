/*
 * Lets the player pick a skill for the girl given to Reload and requests it. Reload must run
 * first, since it sets the girl that the other methods read, rebuilds the candidate rows and ends
 * in ShowSelection. A tap on a row stores SelectedSkillId and redraws through ShowSelection. The
 * button leads to ConfirmAndSubmit, whose dialog has to answer true before Submit sends the
 * request, and the callback of the request reloads the view with the girl looked up anew.
 */
using R3;

namespace Quorvin.Scene;

/// The skills of the hall of fame, of which a girl has one at a time.
public sealed class HallOfFameSkillChange : Component
{
    [Layout] readonly SkillTitle currentSkillTitle = null!;
    [Layout] readonly Text currentSkillCaption = null!, noSkillYet = null!, currentSkillDescription = null!, selectedSkillDescription = null!;
    [Layout] readonly SceneObject candidateSkills = null!, skillTitleListItemPrefab = null!, notSelectedSkillDescription = null!;
    [Layout] readonly MaterialRequirementListItem skillBookThumbnail = null!;
    [Layout] readonly Button submitButton = null!;
    [Layout] readonly Text submitButtonText = null!;

    readonly List<SkillTitleListItem> skillTitlesCache = [];
    Character girl = null!;

    /// 0 for none.
    public int SelectedSkillId { get; private set; }

    protected override void OnCreated() => submitButton.OnOneClick(ConfirmAndSubmit);

    public void Reload(Character girl)
    {
        // The choice survives a reload of the same girl but not a switch to another; before the
        // first call the field is null, which counts as another.
        if (this.girl?.id != girl.id) SelectedSkillId = 0;
        this.girl = girl;
        var current = girl.HallOfFameSkill?.SkillMaster;
        bool rests = !girl.CanUseNext(girl.HallOfFameSkill);
        (currentSkillTitle.Object.Active, noSkillYet.Object.Active) = (current != null, current == null);
        currentSkillCaption.Value = Localize.I.Get(current != null && rests ? "HallOfFameSkillRests" : "HallOfFameSkillNow");
        noSkillYet.Value = Localize.I.Get("HallOfFameSkillNone") + (rests ? $"\n{Localize.I.Get("LessonRests")}" : "");
        currentSkillTitle.SetSkill(current);
        currentSkillDescription.Value = current?.description ?? "";
        SetCandidateSkills();
        ShowSelection();
    }

    void SetCandidateSkills()
    {
        // The cache must be emptied together with the children, or ShowSelection would touch rows
        // that are destroyed.
        candidateSkills.DestroyChildren();
        skillTitlesCache.Clear();
        foreach (var skill in Master.Skill.Where(skill => skill.HallOfFameSkill && !girl.LearnedSkills.Exists(learned => learned.skillId == skill.id)))
        {
            var row = skillTitleListItemPrefab.Copy<SkillTitleListItem>(candidateSkills);
            row.SetSkill(skill);
            row.SetOnClick(() => OnSelectedSkill(skill));
            skillTitlesCache.Add(row);
        }
    }

    public void OnSelectedSkill(Model.Master.Skill skill)
    {
        SelectedSkillId = skill.id;
        ShowSelection();
    }

    void ShowSelection()
    {
        foreach (var row in skillTitlesCache) row.SetSelected(row.Skill?.id == SelectedSkillId);
        notSelectedSkillDescription.Active = SelectedSkillId == 0;
        selectedSkillDescription.Object.Active = SelectedSkillId != 0;
        selectedSkillDescription.Value = Master.Skill.Get(SelectedSkillId)?.description ?? "";
        var book = HallOfFameHelper.BookFor(girl);
        // A required quantity of 0 marks a lesson that needs no book: the thumbnail gets null and
        // the button speaks of learning instead of changing.
        bool isChange = book.RequiredQuantity > 0;
        skillBookThumbnail.SetMaterialRequirement(isChange ? book : null);
        submitButtonText.Value = isChange ? Localize.I.Get("HallOfFameSkillChangeButton") : Localize.I.Get("HallOfFameSkillLeaningButton");
        submitButton.Object.Active = SelectedSkillId > 0;
        // With 2 books of 5 the button gets the reason for the lack; when none is required, even 0
        // >= 0 holds and there is no reason.
        submitButton.OpenUnless(book.CurrentQuantity >= book.RequiredQuantity ? null : "NotEnoughOfThese");
    }

    public void ConfirmAndSubmit()
    {
        if (Master.Skill.Get(SelectedSkillId) is not { } selected) return;
        bool rests = !girl.CanUseNext(girl.HallOfFameSkill);
        var answer = girl.HallOfFameSkill?.SkillMaster is { } current
            ? HallOfFameSkillChangeConfirmDialog.OpenAsObservable(new(current, selected, HallOfFameHelper.BookFor(girl), rests))
            : HallOfFameSkillLearningConfirmDialog.OpenAsObservable(new(selected, rests));
        Own(answer.Where(submitted => submitted).Subscribe(_ => Submit()));
    }

    void Submit() => HallOfFameHelper.RequestHallOfFameSkillAcquisition(girl.id, SelectedSkillId, () =>
    {
        // Cleared before Reload, which would otherwise keep the choice because the girl is the
        // same.
        SelectedSkillId = 0;
        if (Player.Character.GetCharacterById(girl.id) is { } taught) Reload(taught);
        CharacterTrainingScene.CurrentInstance?.UpdateCharacterContext();
    });
}
