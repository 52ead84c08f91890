using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.UI;

/// A condition with a bar that tells how near the line-up is to it.
public sealed class ProgressView : Component
{
    [Layout] readonly Text condition = null!, amount = null!;
    [Layout] readonly Gauge bar = null!;

    /// <param name="progress">Null when there is nothing to count.</param>
    public void Show(string condition, BonusProgress? progress)
    {
        this.condition.Value = condition;
        bar.Object.Active = amount.Object.Active = progress != null;
        if (progress is not { } reached) return;
        amount.Value = $"{reached.Value}/{reached.Goal}";
        bar.Value = reached.Share;
    }
}
