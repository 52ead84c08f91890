/*
 * Shows a girl's face and name in a list cell; the click reads profileId only when it happens, so
 * a refilled cell answers with its latest girl.
 */
namespace Quorvin.Scene.Drill;

/// A girl to choose.
public sealed class DrillMemberProfileItem : Component
{
    [Layout] readonly Image icon = null!;
    [Layout] readonly Text fullName = null!;

    int profileId;

    public Action<int>? OnSelect { get; set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnSelect?.Invoke(profileId));

    public void SetProfile(int profileId)
    {
        this.profileId = profileId;
        RoundSdFace.SetImage(icon, profileId, 1);
        fullName.Value = Master.CharacterProfile.Get(profileId)?.FullName ?? "";
    }
}
