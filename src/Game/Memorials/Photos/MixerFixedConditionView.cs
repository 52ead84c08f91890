namespace Quorvin.Scene;

/// As much of the new photo as is certain by now.
public sealed class MixerFixedConditionView : Component
{
    [Layout] readonly MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly PhotoDescription photoDescription = null!;

    public void Set(MixerFixedCondition condition)
    {
        photoFrame.SetCharacter(condition.CharacterProfileId ?? 0);
        photoFrame.SetPosition(condition.Position ?? Position.Index.None);
        photoFrame.SetLevel(condition.Level ?? 0);
        string name = Localize.I.Format("MemorialPhotoName",
            condition.CharacterProfileId is { } girl ? Master.CharacterProfile.Get(girl)?.FullName
                : Localize.I.Get("MemorialPhotoMixerViewUnknownProfileFullName"),
            condition.Position is { } position ? Position.GetPositionName(position) : Localize.I.Get("MemorialPhotoMixerViewUnknownPositionName"),
            condition.Level?.ToString() ?? Localize.I.Get("MemorialPhotoMixerViewUnknownLevelName"));
        photoDescription.Set(name, condition.FixedSkill, condition.FixedSkill?.description ?? Localize.I.Get("MemorialPhotoMixerViewUnknownSkillDescription"));
    }
}
