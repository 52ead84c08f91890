namespace Quorvin.UniqueCharacter;

/// Loads the standing figures of the girls, each with all her faces.
public static class UniqueCharacterDownloader
{
    public enum Clothing { Summer, Uniform, Winter }

    /// Empty for clothes that don't exist.
    public static string GetAssetPathByClothing(int characterProfileId, Clothing clothing) =>
        Enum.IsDefined(clothing)
            ? $"Episode/CharaPrefab/chara{(characterProfileId < 100 ? characterProfileId + 100 : characterProfileId):D3}{(int)clothing:D2}" : "";

    public static SceneObject? GetCharacterImageAsset(int characterProfileId, Clothing clothing) =>
        ResourceManager.I.LoadObject<SceneObject>(GetAssetPathByClothing(characterProfileId, clothing));
}
