/*
 * Lists the starters and the bench and closes with the id of a captain. Show remembers the current
 * captain, so the close button and the back event answer with that id. A row reports its choice
 * through Chosen to SetNewCaptainId, which closes with the new id instead.
 */
namespace Quorvin.Dialog;

/// Lets the player choose who leads a line-up. It answers with the new captain, or with the one from before.
public sealed class CaptainChangeDialog : DialogBase<CaptainChangeDialog, MyOrder, ulong>
{
    [Layout] readonly CaptainChangeListItem listItemTemplate = null!;
    [Layout] readonly SceneObject startingMemberTitle = null!, benchMemberTitle = null!, contentArea = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Button closeButton = null!;

    ulong captainId;

    public override void Load() => closeButton.OnOneClick(() => Close(captainId));

    protected override void OnBackEvent() => Close(captainId);

    public override void Show(MyOrder order)
    {
        captainId = order.CaptainId;
        // The dialog can be shown again, and rows from the last time would otherwise stay.
        contentArea.DestroyChildren();
        startingMemberTitle.Copy(contentArea);
        Add(order.GetStartingMemberList());
        // Empty places have id 0. They are dropped here, and the title is left out if no one
        // remains.
        if (order.GetBenchMemberList().FindAll(member => member.id != 0) is { Count: > 0 } bench)
        {
            benchMemberTitle.Copy(contentArea);
            Add(bench);
        }
        scrollRect.NormalizedPosition = System.Numerics.Vector2.UnitY;
    }

    public void SetNewCaptainId(ulong newCaptainId)
    {
        UserDataPrefsUtil.SetCaptainChanged();
        Close(newCaptainId);
    }

    void Add(List<TeamCharacter> members)
    {
        foreach (var member in members)
        {
            var row = listItemTemplate.Object.Copy<CaptainChangeListItem>(contentArea);
            row.Chosen = SetNewCaptainId;
            // Without the check for 0, empty places would count as captain whenever captainId is
            // 0.
            row.Set(member, member.id != 0 && member.id == captainId);
        }
    }
}
