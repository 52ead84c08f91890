/*
 * Marks a set as cleared, present or still ahead by comparing its order with the present one, so
 * that with presentOrder 3, set 2 is cleared, set 3 is present and set 4 is neither.
 */
using SkiaSharp;

namespace Quorvin.Scene;

/// A set on the way through its level.
public sealed class LeagueSetMark : Component
{
    [Layout] readonly SceneObject cleared = null!, present = null!;
    [Layout] readonly Text number = null!;
    [Layout] readonly Image crown = null!;

    public void Show(Model.Master.LeagueMatchSet set, int presentOrder)
    {
        (cleared.Active, present.Active) = (set.order < presentOrder, set.order == presentOrder);
        (crown.Object.Active, number.Object.Active) = (set.IsBossSet && !cleared.Active, !set.IsBossSet && !cleared.Active);
        number.Value = $"{set.order}";
        // The crown takes the same colour as the number, because a boss set shows it in the
        // number's place.
        number.Colour = crown.Colour = present.Active ? SKColors.White : Theme.Colour("ink.textSoft");
    }
}
