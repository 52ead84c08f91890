using Quorvin.Characters;

namespace Quorvin.Dialog;

/// Akane of the broadcasting club, who explains everything.
public sealed class Announcer : Component
{
    // Face and arms, by the number that stands with her texts.
    static readonly (string Expression, string Pose)[] Looks =
        [("normal", "rest"), ("normal", "wave"), ("laugh", "rest"), ("laugh", "cheer"), ("surprised", "rest"), ("serious", "folded"), ("normal", "folded")];

    [Layout] readonly LiveFigure figure = null!;

    /// She is no empty frame any more. Without a window nobody waits for her.
    public bool IsThere => !World.Drawn || !Object.Active || figure.IsSeen;

    /// From 1 on; another number hides her.
    public void Show(int expression)
    {
        Object.Active = expression > 0 && expression <= Looks.Length;
        if (Object.Active) (figure.Expression, figure.Pose) = Looks[expression - 1];
    }
}
