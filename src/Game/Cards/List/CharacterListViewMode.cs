/*
 * Names the modes of the card list; Default comes first, so an unset field holds it.
 */
namespace Quorvin.Scene.CharacterList;

public enum CharacterListViewMode
{
    Default, Sell, Lock, LevelupCharacterSelect, AwakeningMaterialSelect, SuccessAutoCompositionCharacterSelect, StoreIn,
}
