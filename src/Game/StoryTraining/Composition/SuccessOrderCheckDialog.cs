using Quorvin.Success;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Dialog;

/// Who takes part in a run, and the cards that each of them has brought.
public sealed class SuccessOrderCheckDialog : DialogBase<SuccessOrderCheckDialog, StorySession, Unit>
{
    [Layout] readonly SuccessOrderMemberItem[] members = [];
    [Layout] readonly SuccessOrderMemberItem supporterItem = null!;
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(StorySession session)
    {
        var places = Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters ?? [];
        foreach (var (member, place) in members.Zip(places)) member.Display(place, session.Story.storyId);
        supporterItem.Object.Active = session.Supporter != null;
        supporterItem.Show(session.Supporter?.supportCharacter, Localize.I.Get(session.Supporter?.isVisitor == true ? "SuccessOrderExTypeVisitor" : "SuccessOrderExTypeSupporter"));
    }
}
