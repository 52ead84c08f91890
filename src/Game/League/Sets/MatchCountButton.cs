using Quorvin.Match;

namespace Quorvin.Scene;

/// A match of a set: its number, or its result.
public sealed class MatchCountButton : Component
{
    [Layout] readonly SceneObject winObject = null!, loseObject = null!, drawObject = null!, nextObject = null!, focus = null!;
    [Layout] readonly Text number = null!;

    /// The index within the set. The number on the button is that within the level.
    public int Index { get; private set; }

    public bool Focused { get => focus.Active; set => focus.Active = value; }

    public int Number { get; private set; }

    public void Set(int index, int count) => (Index, Number, number.Value) = (index, count, $"{count}");

    public void Refresh(MatchCommon.PlayType? outcome, bool isNext)
    {
        (winObject.Active, loseObject.Active, drawObject.Active) =
            (outcome == MatchCommon.PlayType.Win, outcome == MatchCommon.PlayType.Lose, outcome == MatchCommon.PlayType.Draw);
        (nextObject.Active, number.Object.Active) = (isNext, outcome == null);
    }

    public void PlayResultAnimation() => Rect.Pop();
}
