namespace Quorvin.Model;

/// A present that is included in a draw.
public class ScoutFreebie
{
    public int giftableId;
    public string giftableType = "";
    public int amount;

    /// The darumas of new SSR girls, with which they can play the day they come.
    public static IEnumerable<ScoutFreebie> BroughtBy(IEnumerable<Character> girls) =>
        girls.Where(girl => girl is { isNew: true, Rarity: RarityEnum.SSR }).GroupBy(girl => AutoTraining.DarumaFor(girl).id)
            .Select(group => new ScoutFreebie
            {
                giftableType = $"{GiftableType.Character}", giftableId = group.Key,
                amount = group.Count() * SharedConstants.I.character.broughtDarumas,
            });
}
