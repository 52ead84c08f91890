namespace Quorvin.Match.AtBatDrama;

using Quorvin.GUI;
using Quorvin.Match.Game.NeoUi;

/// The chance on the card that was chosen, as lamps: the more are lit, the likelier. It leaves before the pitch, which tells the rest.
public sealed class MeetGrid : Component
{
    const string Shown = "Shown", Hidden = "Hidden", Refreshing = "Refresh";

    [Layout] readonly Animator animator = null!, gridAnimator = null!;
    [Layout] readonly GridCells cells = null!;
    [Layout] readonly Text title = null!, chance = null!;

    /// Seconds.
    public float RefreshDuration => gridAnimator.LengthOf(Refreshing);
    public bool IsActive => !animator.Is(Hidden);

    /// The lamps that an order has added leap up.
    public void Show(AimChance promise)
    {
        (title.Value, chance.Value) = (promise.Aim.MarkedChanceName, $"{promise.After}%");
        cells.Show(promise.After, promise.Before);
        gridAnimator.Play(Refreshing);
        animator.Play(Shown);
    }

    public void Hide()
    {
        if (IsActive) animator.Play(Hidden);
    }
}
