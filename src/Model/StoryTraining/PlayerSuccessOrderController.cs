namespace Quorvin.Model;

public partial class PlayerSuccessOrderController : PlayerModelController<PlayerSuccessOrder>
{
    /// Who takes part in a story.
    public List<Character> MembersOf(int storyId) => [.. GetOrderByStoryId(storyId)?.Characters.Select(place => place.Character).OfType<Character>() ?? []];

    public SuccessOrder? GetOrderByStoryId(int storyId) => Data?.Orders.Find(order => order.StoryId == storyId);

    /// A story held already gets another line-up; its captain stays.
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
