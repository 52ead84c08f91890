namespace Quorvin.Scene;

/// A film on the screen, by one of its pictures.
public sealed class MovieThumbnail : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly WebPicture thumbnail = null!;

    Action? play;

    protected override void OnCreated() => Get<Button>()!.OnOneClick(() => play?.Invoke());

    public void Set(string name, string picture, Action callback)
    {
        (title.Value, play) = (name, callback);
        thumbnail.Show(GameDefine.StaticServerUrl + picture);
    }
}
