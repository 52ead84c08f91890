namespace Quorvin.Model;

/// What a card and a stack of material cards have in common.
public interface ICharacter
{
    ulong Id { get; }
    int CharacterId { get; }
    Master.Character? CharacterMaster { get; }
    int Level { get; }
    int Exp { get; }
    bool Favorite { get; }
    bool NotOwnCharacter { get; set; }
}
