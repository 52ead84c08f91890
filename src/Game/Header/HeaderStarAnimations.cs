namespace Quorvin.GUI;

/// Lets gems and gem pieces fly to the counters in the header.
public sealed class HeaderStarAnimations : Component
{
    [Layout] readonly SceneObject starAnimeEndPoint = null!, starDustAnimeEndPoint = null!;
    [Layout] readonly StarPieceConvertAnimation starPieceConvert = null!;
    [Layout] readonly StarGetAnimation starGet = null!, starDustGet = null!;

    public void StarGet(SceneObject parent, Action callback) => starGet.Play(parent, starAnimeEndPoint.Rect.ScreenPosition, callback);

    /// Afterwards, enough pieces are converted to a gem.
    public void StarDustGet(SceneObject parent, Action callback) =>
        starDustGet.Play(parent, starDustAnimeEndPoint.Rect.ScreenPosition, () => StarPieceConvert(parent, callback));

    public void StarPieceConvert(SceneObject parent, Action callback) => starPieceConvert.Play(parent, callback, starAnimeEndPoint.Rect.ScreenPosition);
}
