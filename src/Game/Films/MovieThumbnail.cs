/*
 * Shows a film's title and picture, and runs the given action when pressed.
 */
namespace Quorvin.Scene;

/// A still picture that represents a film.
public sealed class MovieThumbnail : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly WebPicture thumbnail = null!;

    Action? play;

    /// <summary>
    /// Registered once and reads play at the press, so Set can change the action later.
    /// </summary>
    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => play?.Invoke());

    public void Set(string name, string picture, Action callback)
    {
        (title.Value, play) = (name, callback);
        thumbnail.Show(GameDefine.StaticServerUrl + picture);
    }
}
