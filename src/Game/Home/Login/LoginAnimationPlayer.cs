namespace Quorvin.Scene.MyPage.LoginAnimation;

public static class LoginAnimationPlayer
{
    /// Shows all that are on in one go. False when there is none, or one without characters.
    public static bool TryPlayLoginAnimation()
    {
        var present = LoginAnimationLibrarian.I?.GetLoginAnimationPresentList() ?? [];
        if (present.Length == 0 || Array.Exists(present, animation => animation.CharacterIds.Length == 0)) return false;
        LoginAnimationScene.ChangeScene(present, SceneOption.Additive);
        return true;
    }
}
