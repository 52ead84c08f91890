/*
 * Lets the player pick one of the linked girl's learned skills for the first or second place of a
 * link. Show describes the present skill and copies one item per learned skill. Each item calls
 * Select when tapped, which moves the highlight and updates the preview. Submit then sends both
 * places of the link, the changed and the unchanged one, and the dialog answers true once that has
 * succeeded.
 */
using Skill = Quorvin.Model.Master.Skill;

namespace Quorvin.Dialog;

/// Chooses the skill that a card borrows from the linked girl. True when it was changed.
public sealed class MemorialLinkSkillChangeDialog : DialogBase<MemorialLinkSkillChangeDialog, MemorialLinkSkillChangeDialog.Argument, bool>
{
    /// <param name="SerialNumber">1 or 2: the skill's place in the link.</param>
    public sealed record Argument(MemorialLink Model, int SerialNumber)
    {
        /// <summary>
        /// Null when there is no such skill in the master data; Show then uses the title and text
        /// for a first choice.
        /// </summary>
        public Skill? CurrentSkill => Master.Skill.Get(SerialNumber < 2 ? Model.value1 : Model.value2);
    }

    Argument arg = null!;
    SelectSkillItemForLink? onSelectItem;

    [Layout] readonly Text titleText = null!, currentDescription = null!, selectedSkillDescription = null!;
    [Layout] readonly SkillTitle currentSkill = null!, selectedSkill = null!;
    [Layout] readonly SceneObject skillBase = null!, emptyMessage = null!;
    [Layout] readonly SelectSkillItemForLink originSkillItem = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(Submit);
        closeButton.OnOneClick(() => Close(false));
    }

    public override void Show(Argument argument)
    {
        arg = argument;
        var now = argument.CurrentSkill;
        titleText.Value = Localize.I.Get(now != null ? "MemorialLinkTitleChange" : "CharaMemorialLinkChangeSkillSelect");
        Describe(currentSkill, currentDescription, now, "MemorialLinkNoSkillYet");
        // Clears the choice and gives submitButton a reason to stay closed. Submit relies on this,
        // as it reads onSelectItem without a check.
        Select(null);
        var known = argument.Model.LinkCharacter?.LearnedSkills ?? [];
        emptyMessage.Active = known.Count == 0;
        // True sorts before false, so active skills come first. The sort is stable and otherwise
        // keeps the learned order.
        foreach (var skill in known.OrderByDescending(skill => skill.active))
            originSkillItem.Object.Copy<SelectSkillItemForLink>(skillBase).Set(skill, argument.Model, Select);
    }

    void Select(SelectSkillItemForLink? item)
    {
        // The former item is released before the new one is marked, so one frame at most is lit,
        // and tapping the same item twice leaves it lit.
        onSelectItem?.SetSelectState(false);
        item?.SetSelectState(true);
        onSelectItem = item;
        submitButton.OpenUnless(item != null ? null : "NothingChosenYet");
        Describe(selectedSkill, selectedSkillDescription, item?.SkillOnDisplay, "MemorialLinkNobodyChosen");
    }

    static void Describe(SkillTitle plate, Text description, Skill? skill, string otherwise)
    {
        plate.Object.Active = skill != null;
        plate.SetSkill(skill);
        description.Value = skill?.description ?? Localize.I.Get(otherwise);
    }

    // The second skill of a link with a photo belongs to the photo.
    void Submit()
    {
        var (link, chosen) = (arg.Model, onSelectItem!.SkillOnDisplay.id);
        // The request carries both skills, so the other place is filled from the link. With values
        // 7 and 9 and a choice of 12, place 1 sends (12, 9) and place 2 sends (7, 12). For a link
        // with a photo, place 1 sends (12, null).
        var (first, second) = arg.SerialNumber < 2 ? (chosen, link.IsPhotoLink ? null : (int?)link.value2) : (link.value1, chosen);
        NetworkManager.I.Connect(new(new MemorialLinkUpdateCharacterTask(link.id, link.LinkUserCharacterId, first, second)) { OnSuccess = () => Close(true) });
    }
}
