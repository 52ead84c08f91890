namespace Quorvin.GUI;

/// The result of the selected materials: limit breaks or her highest level, and how much would be wasted.
public sealed class TrainingOutcome : Component
{
    [Layout] readonly SceneObject check = null!;
    [Layout] readonly Text label = null!;

    /// <param name="stronger">The gain in strength, which is what counts at her highest level.</param>
    public void Show(Character target, int breaks, int gain, int stronger)
    {
        Object.Active = breaks > 0 || gain > 0 || target.IsMaxLevel();
        int missing = target.MissingExperience - gain;
        check.Active = breaks > 0 || (target.IsMaxLevel() ? stronger > 0 : missing == 0);
        label.Color = Theme.Color(check.Active ? "success.text" : "ink.textSoft");
        label.Value = breaks > 0 ? Localize.I.Format("TrainingBreaksGain", breaks)
            : target.IsMaxLevel() ? stronger > 0 ? Localize.I.Format("TrainingStronger", $"{stronger:N0}") : Localize.I.Get("TrainingMaximum")
            : missing == 0 ? Localize.I.Get("TrainingExact")
            : Localize.I.Format(missing > 0 ? "TrainingShort" : "TrainingSpills", $"{Math.Abs(missing):N0}", target.GetMaxLevel());
    }
}
