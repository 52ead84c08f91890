namespace Quorvin.LocalServer;

/// The rewards of a request. The answer reports them, with the school's new amounts.
sealed class Given
{
    public List<Character> Characters { get; } = [];
    public List<CharacterMaterial> Materials { get; } = [];
    public List<Item> Items { get; } = [];
    public List<MemorialPhoto> Photos { get; } = [];

    public void Add(CharacterMaterial stack) => AddOnce(Materials, stack);
    public void Add(Item stack) => AddOnce(Items, stack);
    public void Add(MemorialPhoto stack) => AddOnce(Photos, stack);

    static void AddOnce<T>(List<T> stacks, T stack)
    {
        if (!stacks.Contains(stack)) stacks.Add(stack);
    }
}
