namespace Quorvin.GUI;

/// Presents rewards. A tap anywhere shows them all, and only then they can be taken: true by the button, false by the back key.
public abstract class RewardDialog<TDialog, TArgument> : DialogBase<TDialog, TArgument, bool> where TDialog : RewardDialog<TDialog, TArgument>
{
    [Layout] protected readonly RewardReveal rewards = null!;
    [Layout] protected readonly Button okButton = null!;
    [Layout] readonly Button buttonForSkip = null!;

    public override void Load()
    {
        okButton.OnOneClick(Next);
        buttonForSkip.OnOneClick(rewards.Complete);
    }

    protected virtual void Next() => Close(true);

    protected override void OnFrame() => okButton.Object.Active = !(buttonForSkip.Object.Active = rewards.IsMoving);

    protected override void OnBackEvent()
    {
        if (rewards.IsMoving) rewards.Complete();
        else Close(false);
    }
}
