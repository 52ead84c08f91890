using Quorvin.Model.Enum;

namespace Quorvin.Match.Records;

/// Whose records are listed, and from which kinds of match. Everything is on until the player switches it off.
public sealed class FilterSetting
{
    public enum MatchType { Main, Event, Gamble, Ranking, League }

    const string RarityKey = "RESULT_LOG_RARITY_FILTER", ElementKey = "RESULT_LOG_ELEMENT_FILTER", MatchTypeKey = "RESULT_LOG_MATCHTYPE_FILTER";

    bool[] rarities = AllOn<RarityEnum>();
    bool[] elements = AllOn<Element>(); // the first is for cards without an element
    bool[] matchTypes = AllOn<MatchType>();

    public bool IsRarityAndElementAllOn() => !IsFilterEnabled();

    /// The kinds of match don't count: they have switches of their own on the screen.
    public bool IsFilterEnabled() => HiddenKinds > 0;

    /// How many rarities and elements are off.
    public int HiddenKinds => rarities.Concat(elements).Count(on => !on);

    public bool IsNonTargetAllOff(RarityEnum target) => !rarities.Where((on, i) => on && i != (int)target).Any();
    public bool IsNonTargetAllOff(Element target) => !elements.Where((on, i) => on && i != 0 && i != IndexOf(target)).Any();

    public bool GetRarityState(RarityEnum rarity) => rarities[(int)rarity];
    public void SetRarityState(RarityEnum rarity, bool on) => rarities[(int)rarity] = on;

    public bool GetElementState(Element element) => elements[IndexOf(element)];
    public void SetElementState(Element element, bool on) => elements[IndexOf(element)] = on;

    public bool GetMatchTypeState(MatchType type) => matchTypes[(int)type];

    public void SetMatchTypeState(MatchType type, bool on)
    {
        matchTypes[(int)type] = on;
        Save();
    }

    /// The kinds of match stay as they are.
    public void ShowEverybody() => (rarities, elements) = (AllOn<RarityEnum>(), AllOn<Element>());

    public void Save()
    {
        PrefUtil.SetBoolArray(RarityKey, rarities);
        PrefUtil.SetBoolArray(ElementKey, elements);
        PrefUtil.SetBoolArray(MatchTypeKey, matchTypes);
        PrefUtil.Save();
    }

    public void Load()
    {
        rarities = PrefUtil.GetBoolArray(RarityKey, rarities.Length, true);
        elements = PrefUtil.GetBoolArray(ElementKey, elements.Length, true);
        matchTypes = PrefUtil.GetBoolArray(MatchTypeKey, matchTypes.Length, true);
    }

    public FilterSetting Clone() => new() { rarities = [.. rarities], elements = [.. elements], matchTypes = [.. matchTypes] };

    static int IndexOf(Element element) => element is >= Element.Flower and <= Element.Moon ? (int)element + 1 : 0;

    static bool[] AllOn<T>() where T : struct, Enum => [.. Enum.GetNames<T>().Select(_ => true)];
}
