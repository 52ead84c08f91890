using System.Numerics;

namespace Quorvin.GUI;

/// Lets gems and their pieces fly to the counters in the header. One flight at a time: callers block touches meanwhile.
public sealed class HeaderStarAnimations : Component
{
    [Layout] readonly SceneObject starAnimeEndPoint = null!, starDustAnimeEndPoint = null!;
    [Layout] readonly StarPieceConvertAnimation starPieceConvert = null!;
    [Layout] readonly StarGetAnimation starGet = null!, starDustGet = null!;

    /// Other rewards fly nowhere, and call back at once.
    public void AnyGet(string giftableType, int giftableId, SceneObject parent, Vector2 startPoint, Action? callback)
    {
        switch (GiftableTypeHelper.GetPointResourceType(giftableType, giftableId))
        {
            case PointResourceType.Star: StarGet(parent, startPoint, callback, true); break;
            case PointResourceType.StarPiece: StarDustGet(parent, startPoint, callback); break;
            default: callback?.Invoke(); break;
        }
    }

    public void StarGet(SceneObject parent, Vector2 startPoint, Action? callback, bool bgFlag) =>
        starGet.Play(parent, callback, startPoint, starAnimeEndPoint.Rect.ScreenPosition, bgFlag);

    /// Enough of them become a gem afterwards.
    public void StarDustGet(SceneObject parent, Vector2 startPoint, Action? callback) =>
        starDustGet.Play(parent, () => StarPieceConvert(parent, callback), startPoint, starDustAnimeEndPoint.Rect.ScreenPosition, true);

    public void StarPieceConvert(SceneObject parent, Action? callback) => starPieceConvert.Play(parent, callback, starAnimeEndPoint.Rect.ScreenPosition);
}
