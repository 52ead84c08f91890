/*
 * Lists the given skills, one row each, with a title and an empty notice that fit talents or
 * acquired skills. Show builds everything from its argument and keeps no state of its own.
 */
using System.Numerics;

namespace Quorvin.Dialog;

/// Lists skills with their effects.
public sealed class SkillListDialog : DialogBase<SkillListDialog, SkillListDialog.Argument>
{
    /// <param name="Inborn">The skills are talents.</param>
    public sealed record Argument(List<Skill> Skills, bool Inborn = true);

    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly SceneObject listItemOrigin = null!, emptyNotice = null!;
    [Layout] readonly Text titleText = null!, emptyText = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);

    public override void Show(Argument argument)
    {
        var rows = scrollRect.Content!.Object;
        // The rows are copies added to the same content, so without this a second Show would
        // append to the old list.
        rows.DestroyChildren();
        scrollRect.NormalizedPosition = Vector2.One;
        foreach (var skill in argument.Skills) listItemOrigin.Copy<SkillListDialogListItem>(rows).Set(skill);
        titleText.Value = Localize.I.Get(argument.Inborn ? "SkillListDialogTitleInborn" : "SkillListDialogTitleAcquired");
        emptyText.Value = Localize.I.Get(argument.Inborn ? "SkillListDialogEmptyDescriptionInborn" : "SkillListDialogEmptyDescriptionAcquired");
        // The text for the empty case is set each time, but the notice is active only for a list
        // without skills.
        emptyNotice.Active = argument.Skills.Count == 0;
    }
}
