/*
 * Copies the stage, turn and points of the current adventure into labels whenever Refresh is
 * called, so it has to be called again after they change. The menu button opens the adventure
 * menu.
 */
using Quorvin.Adventure;

namespace Quorvin.GUI;

/// The header of a journey: where it has come to, and what it has earned.
public sealed class HeaderView : Component
{
    [Layout] readonly Text stageValue = null!, pointValue = null!, trustPointValue = null!;
    [Layout] readonly AnimationController trustPointMinusEffect = null!;
    [Layout] readonly Button menuButton = null!;

    protected override void OnCreated() => menuButton.OnOneClick(() => AdventureMenuDialog.Open());

    public void Refresh()
    {
        var adventure = AdventureManager.I;
        stageValue.Value = Localize.I.Format("OrivelleAdventureStatusStageFormat", adventure.OrderNumber, adventure.Turn);
        (pointValue.Value, trustPointValue.Value) = ($"{adventure.Point}", $"{adventure.TrustPoint}");
    }

    /// <summary>
    /// Only shows the effect and leaves the points alone; the completion handler hides it again.
    /// </summary>
    public void ShowMinusEffect()
    {
        trustPointMinusEffect.Object.Active = true;
        trustPointMinusEffect.OnComplete(() => trustPointMinusEffect.Object.Active = false);
    }
}
