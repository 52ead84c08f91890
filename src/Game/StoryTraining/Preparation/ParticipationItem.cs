/*
 * Shows a visitor in a list, with her school, learned skill and remaining time. Show fills the
 * item and connects its clicks; the remaining time is then kept up to date by a watch on the end
 * of her practice. The owner marks the selection separately through SetSelectedAppearance.
 */
namespace Quorvin.Success;

/// A visitor: the end of her stay, and what she has learned here.
public sealed class ParticipationItem : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text schoolName = null!, playerName = null!, remainTime = null!;
    [Layout] readonly SceneObject friendLabel = null!, practiceStatusGroup = null!, noSkill = null!, selectedFrame = null!;
    [Layout] readonly SkillTitle skillTitle = null!;

    /// <summary>
    /// Starts with an empty visitor, so the properties below can be read before Show. A visitor
    /// without a practice or a return time counts as free to leave.
    /// </summary>
    public Visitor Visitor { get; private set; } = new();
    public bool IsSisterSchool => Visitor.user?.Category == Friendship.FriendCategory.Friend;

    /// Her stay is over.
    public bool MayLeave => (Visitor.practice?.ReturnAtTime() ?? default) == default;

    public void Show(Visitor visitor, Action<ParticipationItem> onSelected)
    {
        Visitor = visitor;
        thumbnail.SetCharacter(visitor.userCharacter, skinOn: true);
        thumbnail.SetConditionActive(false);
        (schoolName.Value, playerName.Value) = (visitor.user?.SchoolNameWithSuffix ?? "", visitor.user?.name ?? "");
        // All others are guests who don't practice.
        friendLabel.Active = practiceStatusGroup.Active = IsSisterSchool;
        // Exactly one of the skill title and the "no skill" label is visible.
        var skill = visitor.GetLearnedSkill();
        (skillTitle.Object.Active, noSkill.Active) = (skill != null, skill == null);
        if (skill != null) skillTitle.SetSkill(skill);
        Get<Button>()!.OnOneClick(() => onSelected(this));
        // The thumbnail has a button of its own, so both report the same selection.
        thumbnail.GetButton().OnOneClick(() => onSelected(this));
        // The hours are a total that includes whole days: 1 day, 2 hours and 5 minutes are passed
        // as 26 and 5.
        Watch(() => visitor.practice?.ReturnAtTime() ?? default,
            left => remainTime.Value = MayLeave ? Localize.I.Get("VisitorTimeOver")
                : Localize.I.Format("SuccessPracticeParticipationRemainTime", (int)left.TotalHours, left.Minutes));
        // An item that is filled again loses its frame, so the selection has to be set after Show.
        SetSelectedAppearance(false);
    }

    public void SetSelectedAppearance(bool isSelected) => selectedFrame.Active = isSelected;
}
