namespace Quorvin.Scene.MyPage.LoginAnimation;

public sealed class LoginAnimationLibrarian : DataLibrary<LoginAnimationLibrarian>, IDataLibrary
{
    public static string Path => "AnimationPrefabs/LoginAnimation/LoginAnimationLibrarian";

    public LoginAnimationData[] DataList { get; set; } = [];

    /// The girls of that scouting, if they introduce themselves.
    public LoginAnimationData? Of(Gacha scouting) =>
        Array.Find(DataList, animation => animation.Scouting.backgroundImagePath == scouting.backgroundImagePath);

    public LoginAnimationData[] GetLoginAnimationPresentList() => Array.FindAll(DataList, animation => animation is { InScreening: true, Played: false });
}
