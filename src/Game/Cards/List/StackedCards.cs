namespace Quorvin.Scene.CharacterList;

/// Stacks duplicates in a list under the first card, which shows how many there are.
public sealed class StackedCards
{
    readonly Dictionary<Character, int> doubles = [];

    /// The number of hidden cards.
    public int Below => doubles.Values.Sum();

    public void Clear() => doubles.Clear();

    /// <param name="kind">Only cards of the same kind are stacked.</param>
    /// <param name="seconds">The cards that may be hidden below another one.</param>
    public List<Character> Stack(List<Character> cards, Func<Character, object?> kind, IEnumerable<Character> seconds)
    {
        Clear();
        var below = seconds.ToHashSet();
        foreach (var alike in cards.GroupBy(kind))
        {
            var top = alike.MinBy(below.Contains)!;
            below.Remove(top);
            if (alike.Count(below.Contains) is > 0 and var count) doubles[top] = count;
        }
        return cards.FindAll(card => !below.Contains(card));
    }

    /// Shows the numbers beside the names as soon as the list has its cards.
    public void CountIn(GridViewControllerForCharaList list) => list.OnInitActionJustAfterCharaSet = () => list.GetCharacterElements()
        .ForEach(element => element.Doubles = element.Chara == null ? 0 : doubles.GetValueOrDefault(element.Chara));
}
