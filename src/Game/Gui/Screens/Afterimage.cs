namespace Quorvin.GUI;

/// What the window has just shown, fading before what takes its place.
public sealed class Afterimage : Component
{
    const float FadeTime = 0.14f;

    protected override void OnCreated() => Object.Active = false;

    public void Fade()
    {
        if (World.LastFrame() is not { } frame) return;
        var (image, group) = (Get<Image>()!, Get<Group>()!);
        Object.KillTweens();
        image.Picture = new(nameof(Afterimage), frame);
        Object.Active = true;
        Tweens.Number(1, 0, FadeTime, alpha => group.Alpha = alpha, this).Then(() =>
        {
            image.Picture = null;
            Object.Active = false;
        });
    }
}
