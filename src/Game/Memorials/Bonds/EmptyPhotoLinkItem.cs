namespace Quorvin.Scene;

/// Where a photo can be kept.
public sealed class EmptyPhotoLinkItem : Component
{
    public const string GuidePath = "help/241";

    [Layout] readonly Button photoSelectButton = null!, photoSceneButton = null!, informationButton = null!;

    public ulong UserCharacterId { get; set; }

    protected override void OnCreated()
    {
        informationButton.OnOneClick(() => GuideDialog.Open(GuidePath));
    }
}
