namespace Quorvin.Scene;

/// A page of a card's details.
public interface ICharacterDetailComponent
{
    SceneObject Object { get; }

    /// Must not leave anything of the previous card.
    void Set(ICharacter character);
}
