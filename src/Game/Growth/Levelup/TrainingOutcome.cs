namespace Quorvin.GUI;

/// Tells whether all that is chosen takes her to her last level, and what of it would be lost.
public sealed class TrainingOutcome : Component
{
    [Layout] readonly SceneObject check = null!;
    [Layout] readonly Text label = null!;

    public void Show(Character target, int gain)
    {
        Object.Active = gain > 0 || target.IsMaxLevel();
        int missing = target.GetTotalExpLevelAt(target.GetMaxLevel()) - target.exp - gain;
        check.Active = missing == 0 && !target.IsMaxLevel();
        label.Colour = Theme.Colour(check.Active ? "success.text" : "ink.textSoft");
        label.Value = target.IsMaxLevel() ? Localize.I.Get("TrainingMaximum")
            : missing == 0 ? Localize.I.Get("TrainingExact")
            : Localize.I.Format(missing > 0 ? "TrainingShort" : "TrainingSpills", $"{Math.Abs(missing):N0}");
    }
}
