using System.Numerics;
using Quorvin.Card;

namespace Quorvin.Scene;

/// The materials leave their places, circle the girl faster and faster, and fly into her.
public sealed class AwakeningMaterialAnimation : Component
{
    const float Length = 4;

    /// Seconds at which the materials reach their circle, and leave it.
    const float Arrived = 1.2f, Leaving = 3.4f;

    static readonly Vector2 Circle = new(430, 120);

    [Layout] readonly Button skipAnimationButton = null!;
    [Layout] readonly SceneObject piece = null!, pieces = null!, girl = null!, nightSky = null!;
    [Layout] readonly Image shadow = null!, colors = null!;

    readonly List<(Rect Rect, Vector2 From)> flying = [];
    Action? onFinish;
    double begun;
    bool rises;

    protected override void OnCreated() => skipAnimationButton.OnOneClick(Finish);

    /// <param name="card">The card before the awakening.</param>
    /// <param name="rises">She becomes UR.</param>
    public void Play(List<MaterialRequirementListItem> materials, Model.Master.Character card, bool rises, Action onFinish)
    {
        (this.onFinish, this.rises, begun) = (onFinish, rises, World.RealTime);
        nightSky.Active = rises;
        // Long hair extends beyond the card.
        shadow.Picture = CardPictures.Of(card, CardPart.Shadow, CardView.Wide);
        colors.Picture = CardPictures.Of(card, CardPart.Dawn, CardView.Wide);
        Object.Active = skipAnimationButton.Object.Active = true;
        Scatter(materials);
    }

    void Scatter(List<MaterialRequirementListItem> materials)
    {
        foreach (var (rect, _) in flying) rect.Object.Destroy();
        flying.Clear();
        foreach (var slot in materials)
        {
            for (int i = 0; i < slot.Argument!.RequiredQuantity; i++)
            {
                var copy = piece.Copy<GiftableObjectIcon>(pieces);
                copy.SetGiftItem(slot.Argument.ItemType, slot.Argument.ItemId, 1);
                copy.Object.Active = true;
                flying.Add((copy.Rect, pieces.Rect.ToLocal(slot.Rect.ToScreen(new(-120, 0)))));
            }
        }
    }

    protected override void OnFrame()
    {
        float time = (float)(World.RealTime - begun);
        foreach (var (i, (rect, from)) in flying.Index()) Place(rect, from, i, time);
        if (time >= Length) Finish();
    }

    void Place(Rect rect, Vector2 from, int i, float time)
    {
        float angle = MathF.Tau * (i / (float)flying.Count + 0.12f * time * time);
        float arriving = 1 - Cube(1 - (time - 0.05f * i) / Arrived), leaving = Cube((time - Leaving) / (Length - Leaving - 0.1f));
        var (sin, cos) = MathF.SinCos(angle);
        var onCircle = new Vector2(cos, sin) * Circle;
        // UR girls awaken under the stars, so the materials fly up to the sky.
        var end = rises ? new Vector2(onCircle.X * 0.6f, 460) : Vector2.Zero;
        rect.Position = Vector2.Lerp(Vector2.Lerp(from, onCircle, arriving), end, leaving);
        float depth = 1 - 0.3f * sin * arriving;     // materials behind her are farther away
        rect.Scale = new(depth * (rises ? 1 - 0.5f * leaving : 1 - 0.8f * leaving));
        var layer = sin > 0 && arriving > 0.5f ? pieces : girl;
        if (rect.Object.Parent != layer) rect.Object.MoveTo(layer);
    }

    static float Cube(float share) => MathF.Pow(Math.Clamp(share, 0, 1), 3);

    /// Runs after a press or after the time is over, whichever comes first.
    public void Finish()
    {
        if (!skipAnimationButton.Object.Active) return;
        skipAnimationButton.Object.Active = false;
        Object.Active = false;
        onFinish?.Invoke();
    }
}
