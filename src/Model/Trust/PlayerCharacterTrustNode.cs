using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A place on a girl's trust board, as the player has filled it.
public class PlayerCharacterTrustNode
{
    public int trustNodeId;
    public bool isOpen;
    public ulong userCharacterId; // 0 while it is empty
    public bool isFilledByGame; // the player needn't know of her, so she is free to go

    public TrustNode? Master => Manager.Master.TrustNode.Get(trustNodeId);
    public int Point => Master?.point ?? 0;
    public bool IsEmpty => userCharacterId == 0;
    public bool IsActive => isOpen && !IsEmpty;
    public Character? TargetCharacter => Player.Character.GetCharacterById(userCharacterId) ?? Player.Warehouses.GetCharacterById(userCharacterId);

    /// With nobody when the card is 0.
    public void Fill(ulong card, bool byGame = false) => (userCharacterId, isFilledByGame) = (card, byGame);

    /// The player has somebody who could go here.
    public bool ExistTargetCharacter() => Master is { } node && new SupporterPool().HasAnybodyFor(node);
}
