using System.Numerics;

namespace Quorvin.GUI;

/// Presents rewards. A tap anywhere shows them all, and only then they can be taken: true by the button, false by the back key.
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

    /// In a larger dialog, if it takes one to read what they are.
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
