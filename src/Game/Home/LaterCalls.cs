using System.Numerics;

namespace Quorvin.Scene.MyPage;

/// Marks that the first evening has enough without. Their own features switch them on and off.
static class LaterCalls
{
    public static void Hush(IEnumerable<SceneObject> calls)
    {
        foreach (var call in calls) call.Rect.Scale = Player.User.User is { IsOnFirstDay: true } ? Vector2.Zero : Vector2.One;
    }
}
