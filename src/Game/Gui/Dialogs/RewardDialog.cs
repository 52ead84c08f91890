using System.Numerics;

namespace Quorvin.GUI;

/// Shows rewards. The first tap reveals all of them; only then can they be claimed: true for the button, false for the back key.
public abstract class RewardDialog<TDialog, TArgument> : DialogBase<TDialog, TArgument, bool> where TDialog : RewardDialog<TDialog, TArgument>
{
    [Layout] protected readonly RewardReveal rewards = null!;
    [Layout] protected readonly Button okButton = null!;
    [Layout] readonly Button buttonForSkip = null!;

    (Vector2 Frame, Vector2 Rewards)? usual;

    public override void Load()
    {
        okButton.OnOneClick(Next);
        buttonForSkip.OnOneClick(rewards.Complete);
    }

    /// Uses a larger dialog if the rewards need a description.
    protected void Reveal(IEnumerable<GiftableReward> received)
    {
        GiftableReward[] all = [.. received];
        var (frame, room) = usual ??= (Rect.Size, rewards.Rect.Size);
        var more = Vector2.Max(Vector2.Zero, RewardReveal.RoomFor(all.Length) - room);
        more.Y = Math.Min(more.Y, DialogLayout.TallestFrame - frame.Y);
        (Rect.Size, rewards.Rect.Size) = (frame + more, room + more);
        rewards.Show(all);
    }

    protected virtual void Next() => Close(true);

    protected override void OnFrame() => okButton.Object.Active = !(buttonForSkip.Object.Active = rewards.IsMoving);

    protected override void OnBackEvent()
    {
        if (rewards.IsMoving) rewards.Complete();
        else Close(false);
    }
}
