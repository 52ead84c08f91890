namespace Quorvin.Model.Master;

/// The awakening from one card of a group to the next.
[MasterTable("awakenings")]
public class Awakening : MasterRecord
{
    public int baseCharacterId;
    public int resultCharacterId;
    public int clubBudgetRequirement;

    /// Also used by the game server.
    public bool CanBePaid(IEnumerable<AwakeningMaterialRequirement> materials, ulong clubBudget, List<Item> items) =>
        clubBudget >= (ulong)clubBudgetRequirement && materials.All(material =>
            items.Find(item => item.ItemType == ItemType.AwakeningMaterial && item.ItemId == material.awakeningMaterialId)?.Amount >= material.amount);
}

/// Awakenings connect the cards of a group to a chain.
public class MasterAwakeningController : Table<Awakening>
{
    RowIndex<int, Awakening> Bases => field ??= new(this, row => row.baseCharacterId);
    RowIndex<int, Awakening> Results => field ??= new(this, row => row.resultCharacterId);

    public Awakening? GetByBaseCharacterId(int baseCharacterId) => Bases.First(baseCharacterId);

    public Awakening? GetByResultCharacterId(int resultCharacterId) => Results.First(resultCharacterId);

    public int GetCurrentAwakeningNum(int characterId) => Before(characterId).Count();

    public int GetRemainingAwakeningNum(int characterId) => Ahead(characterId).Count();

    public int GetLimitAwakeningNum(int characterId) => GetCurrentAwakeningNum(characterId) + GetRemainingAwakeningNum(characterId);

    /// The last card of the chain, which may be the given one.
    public int GetUpperLimitAwakeningCharacterId(int characterId) => Ahead(characterId).LastOrDefault()?.resultCharacterId ?? characterId;

    IEnumerable<Awakening> Ahead(int characterId)
    {
        for (var step = Bases.First(characterId); step != null; step = Bases.First(step.resultCharacterId)) yield return step;
    }

    IEnumerable<Awakening> Before(int characterId)
    {
        for (var step = Results.First(characterId); step != null; step = Results.First(step.baseCharacterId)) yield return step;
    }
}
