/*
 * Puts the pin above a square: at once on its first appearance, later with a sound and a timed
 * move once the square has stopped jumping.
 */
using System.Collections;
using System.Numerics;

namespace Quorvin.Scene.OrivelleAdventure.Map;

/// Marks the company's position.
public sealed class Pin : Component
{
    const float StepTime = 0.3f, Near = 0.001f;

    static readonly Vector2 AboveSquare = new(0, 65);

    /// Moves to a square. The first time it appears there without moving.
    public IEnumerator MoveTo(Square square)
    {
        var target = square.Rect.Position + AboveSquare;
        if (!Object.Active)
        {
            Object.Active = true;
            Rect.Position = target;
            yield return Wait.Until(() => ModalScreenManager.I.GetLoadingHandler().Hidden && !square.Loading);
        }
        // Right after the first appearance the distance is 0, so the coroutine ends here, without
        // a step or a sound.
        if (Vector2.Distance(Rect.Position, target) <= Near) yield break;
        yield return Wait.While(() => square.Loading);
        AudioManager.I.PlaySe(Sound.PinStep);
        yield return Rect.MoveTo(target, StepTime);
    }
}
