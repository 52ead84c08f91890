namespace Quorvin.Scene;

/// A page of a card's details.
public interface ICharacterDetailComponent
{
    SceneObject Object { get; }

    /// Nothing of whoever was shown before may stay.
    void Set(ICharacter character);
}
