namespace Quorvin.GUI;

/// The members of the club, or some of them.
public sealed class GridViewControllerForCharaList : CharaListGrid<CharacterListItemRectangular>
{
    /// Call <see cref="CharaListGrid{TCell}.Clear"/> first.
    public void SetCharacterList(List<Character?> charas) => Show(charas);
}
