using System.Collections;

namespace Quorvin.Scene.Stair;

/// A chapter or stage on its map.
public interface ISymbol
{
    Rect CachedTransform { get; }

    /// Where the pin stands.
    Rect? CharacterLocator { get; }

    void Focus(bool focused);
    void Select(bool selected);

    /// It shows by itself that it is chosen, without the pin.
    bool HidePinOnFocus { get; }

    /// <param name="isHurried">Somebody wants to go on.</param>
    IEnumerator PlayUnlockEffect(Func<bool> isHurried);
}
