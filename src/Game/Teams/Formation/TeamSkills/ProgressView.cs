using Quorvin.Model.TeamSkill;

namespace Quorvin.Scene.OrderFormation.UI;

/// A condition with a bar for the line-up's progress.
public sealed class ProgressView : Component
{
    [Layout] readonly Text nextCondition = null!, nextConditionProgress = null!;
    [Layout] readonly Gauge nextConditionProgressBar = null!;

    /// <param name="progress">Null when there is nothing to count.</param>
    public void Show(string condition, BonusProgress? progress)
    {
        nextCondition.Value = condition;
        nextConditionProgressBar.Object.Active = nextConditionProgress.Object.Active = progress != null;
        if (progress is not { } reached) return;
        nextConditionProgress.Value = $"{reached.Value:N0}/{reached.Goal:N0}";
        nextConditionProgressBar.Value = reached.Share;
    }
}
