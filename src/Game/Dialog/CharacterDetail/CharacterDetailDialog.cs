namespace Quorvin.Dialog;

public static class CharacterDetailDialog
{
    public enum DisplayMode { Normal, ShopCharacter, WareHouses }
}
