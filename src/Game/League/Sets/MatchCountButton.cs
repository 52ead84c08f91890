using Quorvin.Match;

namespace Quorvin.Scene;

/// A match of a set: its number, or how it has ended.
public sealed class MatchCountButton : Component
{
    [Layout] readonly SceneObject winObject = null!, loseObject = null!, drawObject = null!, nextObject = null!, focus = null!;
    [Layout] readonly Text number = null!;

    public int Index { get; private set; }

    public bool Focused { get => focus.Active; set => focus.Active = value; }

    public void Set(int index, Action<int> chosen)
    {
        (Index, number.Value) = (index, $"{index + 1}");
        Get<Button>().OnOneClick(() => chosen(index));
    }

    public void Refresh(MatchCommon.PlayType? outcome, bool isNext)
    {
        (winObject.Active, loseObject.Active, drawObject.Active) =
            (outcome == MatchCommon.PlayType.Win, outcome == MatchCommon.PlayType.Lose, outcome == MatchCommon.PlayType.Draw);
        (nextObject.Active, number.Object.Active) = (isNext, outcome == null);
    }

    public void PlayResultAnimation() => Rect.Pop();
}
