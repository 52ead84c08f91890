using Quorvin.Characters;

namespace Quorvin.Dialog;

/// Akane of the broadcasting club, who gives all explanations.
public sealed class Announcer : Component
{
    // Her face and pose, indexed by the number in the texts.
    static readonly (string Expression, string Pose)[] Looks =
        [("normal", "rest"), ("normal", "wave"), ("laugh", "rest"), ("laugh", "cheer"), ("surprised", "rest"), ("serious", "folded"), ("normal", "folded")];

    [Layout] readonly LiveFigure figure = null!;

    /// Her picture is ready. Without a window, nothing has to wait for it.
    public bool IsThere => !World.Drawn || !Object.Active || figure.IsSeen;

    /// Starts at 1; any other number hides her.
    public void Show(int expression)
    {
        Object.Active = expression > 0 && expression <= Looks.Length;
        if (Object.Active) (figure.Expression, figure.Pose) = Looks[expression - 1];
    }
}
