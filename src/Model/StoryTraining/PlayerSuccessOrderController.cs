namespace Quorvin.Model;

public partial class PlayerSuccessOrderController : PlayerModelController<PlayerSuccessOrder>
{
    /// The girls in the line-up for a story.
    public List<Character> MembersOf(int storyId) => [.. GetOrderByStoryId(storyId)?.Characters.Select(place => place.Character).OfType<Character>() ?? []];

    public SuccessOrder? GetOrderByStoryId(int storyId) => Data?.Orders.Find(order => order.StoryId == storyId);

    /// Replaces the line-up of a known story, but keeps its captain.
    public void Update(PlayerSuccessOrder orders)
    {
        if (Data == null)
        {
            Set(orders);
            return;
        }
        foreach (var order in orders.Orders)
            if (GetOrderByStoryId(order.StoryId) is { } held) held.Characters = order.Characters;
            else Data.Orders.Add(order);
    }

    public void Vacate(ulong characterId) => Data?.Vacate(characterId);
}
