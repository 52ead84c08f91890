/*
 * Keeps one list view mode between uses; it starts as Default and Clear brings it back there.
 */
using Quorvin.Scene.CharacterList;

namespace Quorvin.Manager;

public sealed class CharacterListTempData
{
    public CharacterListViewMode viewMode;

    public void Clear() => viewMode = CharacterListViewMode.Default;
}
