/*
 * Sets the picture as soon as it gets a path, and starts all its animations together on the next
 * frame.
 */
using R3;

namespace Quorvin.Scene;

/// Shows a picture and plays its entry.
public sealed class ShowResourceImage : Component
{
    [Layout] readonly Image targetImage = null!;
    [Layout] readonly List<AnimBase> tweens = [];

    public void SetPath(string rgbPath)
    {
        targetImage.Picture = ResourceManager.I.LoadObject<Picture>(rgbPath);
        Own(Observable.NextFrame().Subscribe(_ => PlayTweenAll()));
    }

    void PlayTweenAll() => tweens.ForEach(tween => tween.Play(false));
}
