namespace Quorvin;

/// A comic in the list. A press opens it in full size.
public sealed class TipsComicComponent : Component
{
    [Layout] readonly Image comic = null!;
    [Layout] readonly Button button = null!;

    OneFrameCartoonView? view;
    List<Picture> comics = [];
    int pageSelf;

    protected override void OnCreated() => button.OnOneClick(() => view?.Initialize(pageSelf, comics));

    /// <param name="index">Starts at 0.</param>
    public void Set(int index, List<Picture> all, OneFrameCartoonView large) => (comic.Picture, pageSelf, comics, view) = (all[index], index + 1, all, large);
}
