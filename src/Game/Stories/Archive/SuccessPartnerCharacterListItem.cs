/*
 * Shows a partner's face, name and progress in one row, and on a click runs the action last given
 * to Set.
 */
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Scene;

/// A partner in a story training, and how many of her scenes were seen.
public sealed class SuccessPartnerCharacterListItem : Component
{
    [Layout] readonly RoundSdFace thumbnail = null!;
    [Layout] readonly Text characterName = null!, unlockCount = null!;
    [Layout] readonly SceneObject completeImage = null!;

    Action? open;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => open?.Invoke());

    public void Set(PartnerCharacter partner, Action onClick)
    {
        open = onClick;
        thumbnail.Load(partner.characterProfileId, 1);
        // An id without a profile leaves the name empty.
        characterName.Value = Master.CharacterProfile.Get(partner.characterProfileId)?.FullName ?? "";
        // With 2 of 3 sections unlocked, the text is "2/3" and the complete mark stays hidden.
        int seen = partner.sections.Count(section => section.IsUnlocked());
        unlockCount.Value = $"{seen}/{partner.sections.Count}";
        completeImage.Active = seen == partner.sections.Count;
    }
}
