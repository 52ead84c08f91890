namespace Quorvin.GUI;

/// Base of the rows of lists.
public abstract class ListItemBase : Component
{
    [Layout] readonly Button? button;
    [Layout] readonly Animator? buttonAnimator;

    public Button? Button => button;

    // A pressed look must not stay on a row that shows something else by now.
    protected override void OnEnabled() => buttonAnimator?.SetTrigger("Normal");

    public virtual void SetData(object value) { }
}
