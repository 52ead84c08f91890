namespace Quorvin.Scene;

/// Says that the favourites are kept.
public sealed class CharacterLockResultDialog : DialogBase<CharacterLockResultDialog>
{
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);
}
