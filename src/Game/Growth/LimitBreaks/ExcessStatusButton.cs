namespace Quorvin.Scene;

/// Adds one limit break to one value.
public sealed class ExcessStatusButton : Component
{
    const string Plain = "{0}/{1}", Added = "<color=#ed368c>{0}</color>/{1}", Changed = "<color=#a5a5a5>{0}→</color><color=#ed368c>{1}</color>/{2}";

    [Layout] readonly Text onValue = null!, excessPerMax = null!;
    [Layout] readonly SceneObject chosen = null!, suggested = null!;

    int excessValue, count;

    public Button Button => field ??= Get<Button>()!;

    /// The gain per limit break.
    public int ExcessValue
    {
        set
        {
            excessValue = value;
            onValue.Value = $"+{value:N0}";
        }
    }

    /// Her earlier limit breaks, and those that are being added.
    public void SetSteps(int held, int added, bool isProposal)
    {
        Show(held + added, added > 0);
        suggested.Active = isProposal && added > 0;
        excessPerMax.Value = string.Format(added > 0 ? Added : Plain, held + added, Excesses.Cap);
    }

    /// Shows limit breaks that are all being placed again.
    public void SetRedoSteps(int origin, int placed)
    {
        Show(placed, placed > 0);
        excessPerMax.Value = origin < 1 ? string.Format(Added, placed, Excesses.Cap) : string.Format(Changed, origin, placed, Excesses.Cap);
    }

    void Show(int count, bool isChosen) => (this.count, chosen.Active) = (count, isChosen);

    public void ToggleEnable(bool isEnable) => Button.Interactable = isEnable && excessValue > 0 && count < Excesses.Cap;
}
