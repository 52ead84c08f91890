namespace Quorvin.Scene.MyPage.LoginAnimation;

public sealed class LoginAnimationLibrarian : DataLibrary<LoginAnimationLibrarian>, IDataLibrary
{
    public static string Path => "AnimationPrefabs/LoginAnimation/LoginAnimationLibrarian";

    public LoginAnimationData[] DataList { get; set; } = [];

    public LoginAnimationData[] GetLoginAnimationPresentList() => Array.FindAll(DataList, animation => animation is { InScreening: true, Played: false });
}
