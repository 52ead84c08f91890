/*
 * Holds the login animations, finds the one for a scouting by its poster, and lists those that are
 * current and unseen.
 */
namespace Quorvin.Scene.MyPage.LoginAnimation;

public sealed class LoginAnimationLibrarian : DataLibrary<LoginAnimationLibrarian>, IDataLibrary
{
    public static string Path => "AnimationPrefabs/LoginAnimation/LoginAnimationLibrarian";

    public LoginAnimationData[] DataList { get; set; } = [];

    /// The introductions of the girls in this scouting, if there are any.
    public LoginAnimationData? Of(Gacha scouting) =>
        Array.Find(DataList, animation => animation.Scouting.backgroundImagePath == scouting.backgroundImagePath);

    /// <summary>
    /// Played reads the stored log, so an entry drops out once LoginAnimationScene has marked it.
    /// </summary>
    public LoginAnimationData[] GetLoginAnimationPresentList() => Array.FindAll(DataList, animation => animation is { InScreening: true, Played: false });
}
