namespace Quorvin.Scene.CharacterList;

/// Second cards of a list lie under the first one, which says how many there are.
public sealed class StackedCards
{
    readonly Dictionary<Character, int> doubles = [];

    /// How many are not seen.
    public int Below => doubles.Values.Sum();

    public void Clear() => doubles.Clear();

    /// <param name="kind">Only cards of the same kind lie on each other.</param>
    /// <param name="seconds">The cards that may lie below another one.</param>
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

    /// Writes the numbers beside the names, as soon as the list has its cards.
    public void CountIn(GridViewControllerForCharaList list) => list.OnInitActionJustAfterCharaSet = () => list.GetCharacterElements()
        .ForEach(element => element.Doubles = element.Chara == null ? 0 : doubles.GetValueOrDefault(element.Chara));
}
