using System.Collections;

namespace Quorvin.Scene.Stair;

/// A chapter or stage on its map.
public interface ISymbol
{
    Rect CachedTransform { get; }

    /// Where the captain stands.
    Rect? CharacterLocator { get; }

    void Focus(bool focused);
    void Select(bool selected);

    /// The selected symbol has its own mark, so the captain is hidden.
    bool HidePinOnFocus { get; }

    /// <param name="isHurried">The player wants to move on.</param>
    IEnumerator PlayUnlockEffect(Func<bool> isHurried);
}
