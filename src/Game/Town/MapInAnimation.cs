using System.Collections;

namespace Quorvin.TownMap;

/// Zooms in on the map when the player comes from home.
public sealed class MapInAnimation : Component
{
    [Layout] readonly float defaultScale, interval, duration;

    protected override void OnCreated()
    {
        if (SceneManager.I.PreviousSceneIs("MyPage")) Run(ZoomIn());
    }

    IEnumerator ZoomIn()
    {
        Rect.Scale = new(defaultScale);
        try
        {
            yield return Wait.Seconds(interval);
            yield return Rect.ScaleTo(1, duration).Ease(Ease.OutQuad);
        }
        finally
        {
            Rect.Scale = new(1);    // a place may have opened in the meantime
        }
    }
}
