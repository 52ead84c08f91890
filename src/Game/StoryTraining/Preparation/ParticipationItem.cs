using Quorvin.GUI;

namespace Quorvin.Success;

/// One visitor: until when she stays, and what she has learned here.
public sealed class ParticipationItem : Component
{
    [Layout] readonly CharacterListItemRectangular thumbnail = null!;
    [Layout] readonly Text schoolName = null!, playerName = null!, remainTime = null!, noSkill = null!;
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly Button trainButton = null!, sendOffButton = null!;

    public void Show(Visitor visitor, Action train, Action sendOff)
    {
        thumbnail.SetCharacter(visitor.userCharacter, skinOn: true);
        thumbnail.SetConditionActive(false);
        (schoolName.Value, playerName.Value) = (visitor.user?.SchoolNameWithSuffix ?? "", visitor.user?.name ?? "");
        var skill = visitor.GetLearnedSkill();
        skillTitle.Object.Active = skill != null;
        if (skill != null) skillTitle.SetSkill(skill);
        noSkill.Value = skill != null ? "" : Localize.I.Get(visitor.user?.Category == Friendship.FriendCategory.Friend ? "StoryTrainingNoSkillYet" : "StoryTrainingNotSister");
        trainButton.OnOneClick(train);
        sendOffButton.OnOneClick(sendOff);
        Watch(() => visitor.practice?.ReturnAtTime() ?? default, left =>
        {
            remainTime.Value = Localize.I.Format("SuccessPracticeParticipationRemainTime", (int)left.TotalHours, left.Minutes);
            sendOffButton.Interactable = left == default;
        });
    }
}
