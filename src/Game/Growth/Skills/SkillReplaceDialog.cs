/*
 * Lets the player choose which learned skills a girl uses, within her number of slots. Show builds
 * one row for each learned skill, and taps change only the draft in newSkillIds. ShowChoice copies
 * the draft to the rows and the counter, so it must run after each change. DoReplace sends the
 * draft to the server, and the dialog closes with true only after success.
 */
namespace Quorvin.Dialog;

/// Chooses which of her learned skills a girl uses. True when the choice was changed.
public sealed class SkillReplaceDialog : DialogBase<SkillReplaceDialog, ICharacter, bool>
{
    [Layout] readonly SceneObject skillBase = null!, originSkillItem = null!;
    [Layout] readonly Text skillCount = null!, skillDescription = null!;
    [Layout] readonly Button submitButton = null!, resetButton = null!, cancelButton = null!;

    readonly List<(SkillTitleListItem Row, int SkillId)> rows = [];
    ICharacter model = null!;
    List<int> newSkillIds = [];

    /// <summary>
    /// Builds a new list on each read, so the draft can be edited without touching the girl's own
    /// data.
    /// </summary>
    List<int> UsedIds => [.. model.AvailableSkills.Select(skill => skill.skillId)];

    public override void Load()
    {
        submitButton.OnOneClick(DoReplace);
        resetButton.OnOneClick(Reset);
        cancelButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => Close(false);

    public override void Show(ICharacter character)
    {
        model = character;
        skillBase.DestroyChildren();
        rows.Clear();
        // Skills that she has learned but doesn't use are listed too, since they are the ones to
        // swap in. Talents are left out.
        foreach (var skill in character.AllSkills.Where(skill => !skill.isInborn && skill.SkillMaster != null).InTrees(skill => skill.SkillMaster!))
        {
            var row = originSkillItem.Copy<SkillTitleListItem>(skillBase);
            row.SetSkill(skill);
            row.SetInSetting(skill.active);
            row.SetOnClick(() => OnSkillSelect(row, skill));
            rows.Add((row, skill.skillId));
        }
        // This comes after the rows are built, because it also highlights the ones in use.
        Reset();
    }

    void Reset()
    {
        newSkillIds = UsedIds;
        skillDescription.Value = "";
        ShowChoice();
    }

    /// Skills without a free slot are described, too, so that the player can decide to make room.
    void OnSkillSelect(SkillTitleListItem row, Skill skill)
    {
        skillDescription.Value = skill.SkillMaster!.description;
        // With 3 of 3 slots taken, a tap on a fourth skill only shows the note, but a tap on a
        // selected one still passes and frees its slot.
        if (!row.Selected && newSkillIds.Count >= model.SkillSlots)
        {
            PassingNote.Show(Localize.I.Get("SkillReplaceFull"), "InfoToast");
            return;
        }
        // Remove returns false if the id wasn't in the draft, and then it is added, so one line
        // switches both ways.
        if (!newSkillIds.Remove(skill.skillId)) newSkillIds.Add(skill.skillId);
        ShowChoice();
    }

    void ShowChoice()
    {
        foreach (var (row, id) in rows) row.SetSelected(newSkillIds.Contains(id));
        skillCount.Value = $"{newSkillIds.Count}/{model.SkillSlots}";
    }

    void DoReplace()
    {
        // An untouched choice has the same ids in the same order and closes without a request.
        if (newSkillIds.SequenceEqual(UsedIds)) Close(false);
        // A girl can lend a skill only while she uses it herself.
        else NetworkManager.I.Connect(new(new CharacterSkillReplaceTask(model.Id, [.. newSkillIds]), new MemorialLinkTask()) { OnSuccess = () => Close(true) });
    }
}
