/*
 * Fills a list with one copied row per skill conversion and leaves each row to show its own skills
 * and girls, until the button closes the dialog.
 */
using Quorvin.Model.Master;
using Quorvin.Scene.Competition;
using Character = Quorvin.Model.Character;

namespace Quorvin.Dialog;

/// Lists the skills that are converted, and their owners.
public sealed class CompetitionSkillChangeDialog : DialogBase<CompetitionSkillChangeDialog, Dictionary<CompetitionSkillConversion, List<Character>>>
{
    [Layout] readonly SceneObject itemBase = null!;
    [Layout] readonly CompetitionSkillChangeItem originItem = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Dictionary<CompetitionSkillConversion, List<Character>> conversions)
    {
        // Rows are added and not replaced, so this counts on a newly opened dialog.
        foreach (var (conversion, girls) in conversions) originItem.Object.Copy<CompetitionSkillChangeItem>(itemBase).Set(conversion, girls);
    }
}
