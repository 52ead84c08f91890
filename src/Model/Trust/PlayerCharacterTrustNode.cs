using Quorvin.Model.Master;

namespace Quorvin.Model;

/// A place on a girl's trust board, with its supporter.
public class PlayerCharacterTrustNode
{
    public int trustNodeId;
    public bool isOpen;
    public ulong userCharacterId; // 0 while it is empty
    public bool isFilledByGame; // the supporter may leave at any time

    public TrustNode? Master => Manager.Master.TrustNode.Get(trustNodeId);
    public int Point => Master?.point ?? 0;
    public bool IsEmpty => userCharacterId == 0;
    public bool IsActive => isOpen && !IsEmpty;
    public Character? TargetCharacter => Player.Character.GetCharacterById(userCharacterId) ?? Player.Warehouses.GetCharacterById(userCharacterId);

    /// 0 removes the supporter.
    public void Fill(ulong card, bool byGame = false) => (userCharacterId, isFilledByGame) = (card, byGame);

    /// The player has a suitable card for it.
    public bool ExistTargetCharacter() => Master is { } node && new SupporterPool().HasAnybodyFor(node);
}
