namespace Quorvin.Scene;

/// Confirms that the favorites were saved.
public sealed class CharacterLockResultDialog : DialogBase<CharacterLockResultDialog>
{
    [Layout] readonly Button closeButton = null!;

    public override void Load() => closeButton.OnOneClick(Close);
}
