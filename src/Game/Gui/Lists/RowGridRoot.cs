/*
 * Moves objects into this row at normal scale until NowItemCount reaches maxItemCount, after which
 * AddObj leaves them where they are.
 */
using System.Numerics;

namespace Quorvin.GUI;

/// A row that takes a limited number of objects.
public sealed class RowGridRoot : Component
{
    [Layout] readonly int maxItemCount;

    public int MaxItemCount => maxItemCount;
    public int NowItemCount { get; private set; }

    public bool isMaxItem() => NowItemCount >= maxItemCount;

    public void AddObj(SceneObject obj)
    {
        // The caller gets no result from a refusal, so it has to ask isMaxItem beforehand.
        if (isMaxItem())
        {
            Log.Warning($"{Object.Path} has no place for more than {maxItemCount}");
            return;
        }
        obj.MoveTo(Object, keepOnScreen: true);
        obj.Rect.Scale = Vector2.One;
        NowItemCount++;
    }
}
