using Quorvin.Model.Enum;

namespace Quorvin.Match.Records;

/// Filters the list of records by card and kind of match. Everything is on at first.
public sealed class FilterSetting
{
    public enum MatchType { Main, Event, Gamble, Ranking, League }

    const string RarityKey = "RESULT_LOG_RARITY_FILTER", ElementKey = "RESULT_LOG_ELEMENT_FILTER", MatchTypeKey = "RESULT_LOG_MATCHTYPE_FILTER";

    bool[] rarities = AllOn<RarityEnum>();
    bool[] elements = AllOn<Element>(); // the first entry is for cards without an element
    bool[] matchTypes = AllOn<MatchType>();

    public bool IsRarityAndElementAllOn() => !IsFilterEnabled();

    /// Ignores the kinds of match, which have their own switches on the screen.
    public bool IsFilterEnabled() => HiddenKinds > 0;

    /// The number of rarities and elements that are switched off.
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

    /// Doesn't change the kinds of match.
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
