/*
 * Answers questions about the player's dream nine from the loaded data. Order is null until both
 * the order and its characters are there; the counts then read 0 and EndAt null, so callers need
 * no check of their own.
 */
using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.Model;

public class PlayerAssortmentMyOrderController : PlayerModelController<AssortmentOrderCharacter>
{
    AssortmentMyOrder? Order => IsValid() ? Data!.myOrder : null;

    public int AssortmentOrderId => Order?.assortmentOrderId ?? 0;
    public string? EndAt => Order?.endAt;
    public int ExecutableCount => Order?.executableCount ?? 0;
    public int CurrentExecutableCount => Order is { } order ? order.executableCount - order.executeCount : 0;
    public int CurrentChangeableCount => Order?.orderChangeableCount ?? 0;
    public bool Changeable => CurrentChangeableCount > 0;
    /// <summary>
    /// IsValid has to come first, as it ensures that characters isn't null.
    /// </summary>
    public bool Organized => IsValid() && Data!.characters!.Count > 0;

    /// <summary>
    /// Sorted by orderNum. Slots that give no card are left out, so an index in this list can
    /// differ from orderNum.
    /// </summary>
    public List<Character>? CharacterModels => Organized
        ? [.. Data!.characters!.OrderBy(slot => slot.character?.orderNum).Select(slot => slot.Model).OfType<Character>()]
        : null;

    public bool HasJoined(int girl) => Data?.invited.Contains(girl) == true;

    public override bool IsValid() => Data is { myOrder: not null, characters: not null };
}
