namespace Quorvin.Scene.MyPage.LoginAnimation;

public static class LoginAnimationPlayer
{
    /// Plays all current animations in a row. False when there is none, or one without characters.
    public static bool TryPlayLoginAnimation()
    {
        var present = LoginAnimationLibrarian.I?.GetLoginAnimationPresentList() ?? [];
        if (present.Length == 0 || Array.Exists(present, animation => animation.CharacterIds.Length == 0)) return false;
        LoginAnimationScene.ChangeScene(present, SceneOption.Additive);
        return true;
    }
}
