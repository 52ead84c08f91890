/*
 * Lists which cards each order offers. GetByPositionEnum takes the rows of the player's current
 * order from the index, keeps those whose card fits the position and creates each card at level 1.
 */
namespace Quorvin.Model.Master;

[MasterTable("assortment_order_characters")]
public class AssortmentOrderCharacter : MasterRecord
{
    public int assortmentOrderId;
    public int characterId;
}

/// <summary>
/// The position filter also skips rows whose characterId has no master card, so the creation after
/// it works only with known ids.
/// </summary>
public class MasterAssortmentOrderCharacterController : Table<AssortmentOrderCharacter>
{
    /// <summary>
    /// Built on first use. Without a loaded order, the lookup uses the order id 0.
    /// </summary>
    RowIndex<int, AssortmentOrderCharacter> Orders => field ??= new(this, row => row.assortmentOrderId);

    /// New cards of the girls who can be chosen for a position.
    public List<Model.Character> GetByPositionEnum(Position.Index position) =>
    [
        .. Orders.All(Player.AssortmentMyOrder.AssortmentOrderId)
            .Where(row => Manager.Master.Character.Get(row.characterId) is { } card && IsMatchPosition(card.thumbnailPrimaryPosition, position))
            .Select(row => Manager.Master.Character.CreateCharacterByCharacterId(row.characterId, 1)!),
    ];

    /// For pitchers, the roles have to match.
    public static bool IsMatchPosition(int position, Position.Index index) => index == Position.Index.Pitcher
        ? (Position.Index)position is Position.Index.Starting or Position.Index.Receiver or Position.Index.Closer
        : position == (int)index;
}
