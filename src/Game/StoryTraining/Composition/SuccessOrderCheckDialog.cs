/*
 * Shows the saved line-up of the session's story, then the supporter, then the skills of them all.
 * The skill rows come last because they read the Character that Display and Show have put into
 * each item.
 */
using Quorvin.Success;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Dialog;

/// The participants of a run, with their skills and the cards that they have brought.
public sealed class SuccessOrderCheckDialog : DialogBase<SuccessOrderCheckDialog, StorySession, Unit>
{
    [Layout] readonly SuccessOrderMemberItem[] members = [];
    [Layout] readonly SuccessOrderMemberItem supporterItem = null!;

    /// The supporter's are last.
    [Layout] readonly SkillIndicatorList[] skills = [];

    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(OnBackEvent);

    public override void Show(StorySession session)
    {
        // Without a saved order the list is empty, and Zip then leaves the member items untouched.
        var places = Player.SuccessOrder.GetOrderByStoryId(session.Story.storyId)?.Characters ?? [];
        foreach (var (member, place) in members.Zip(places)) member.Display(place, session.Story.storyId);
        supporterItem.Object.Active = session.Supporter != null;
        supporterItem.Show(session.Supporter?.supportCharacter,
            Localize.I.Get(session.Supporter?.isVisitor == true ? "SuccessOrderExTypeVisitor" : "SuccessOrderExTypeSupporter"));
        // Rows pair with items by position, which is why the supporter is appended last; an empty
        // place gets null skills and 0 slots.
        foreach (var (marks, girl) in skills.Zip(members.Append(supporterItem).Select(member => member.Character)))
            marks.SetSkills(girl?.AvailableSkills.Select(skill => skill.SkillMaster).OfType<Model.Master.Skill>().ToArray(), girl?.SkillSlots ?? 0);
    }
}
