/*
 * Draws those parts of the new photo that the chosen ones already determine, and passes 0 or None
 * to the frame for the rest.
 */
namespace Quorvin.Scene;

/// Shows what is already certain about the new photo.
public sealed class MixerFixedConditionView : Component
{
    [Layout] readonly MemorialPhotoFrame photoFrame = null!;
    [Layout] readonly PhotoDescription photoDescription = null!;

    public void Set(MixerFixedCondition condition)
    {
        photoFrame.SetCharacter(condition.CharacterProfileId ?? 0);
        photoFrame.SetPosition(condition.Position ?? Position.Index.None);
        photoFrame.SetLevel(condition.Level ?? 0);
        // A temporary photo carries only the girl's id; skill and text are passed separately.
        photoDescription.Set(new MemorialPhoto { characterProfileId = condition.CharacterProfileId ?? 0 }, condition.FixedSkill,
            condition.FixedSkill?.description ?? Localize.I.Get("MemorialPhotoMixerViewUnknownSkillDescription"));
    }
}
