/*
 * Activates the pieces of both lists whose names contain a given number, and hides them all on
 * creation and on Reset.
 */
using System.Globalization;

namespace Quorvin.GUI;

/// Shows the pieces of decoration that have a number in their names.
public sealed class TriangleParts : Component
{
    [Layout] readonly List<SceneObject> triangleListTop = [], triangleListBottom = [];

    protected override void OnCreated() => Reset();

    public void Reset() => Show(_ => false);

    public void Set(int id)
    {
        string number = id.ToString(CultureInfo.InvariantCulture);
        Show(piece => piece.Name.Contains(number, StringComparison.Ordinal));
    }

    void Show(Predicate<SceneObject> wanted)
    {
        // Each call decides about every piece, so those of the previous number disappear.
        foreach (var piece in triangleListTop.Concat(triangleListBottom)) piece.Active = wanted(piece);
    }
}
