namespace Quorvin.Scene.MatchSetting;

/// The faces of a batting order. Empty places are hidden.
public sealed class PlayerOrderThumbnails : Component
{
    [Layout] readonly CharacterListItem[] thumbnails = null!;
    [Layout] readonly SceneObject[] items = null!; // the parent of each face

    public void UpdateThumbnail(Character?[] characters)
    {
        for (int i = 0; i < thumbnails.Length; i++)
        {
            var character = characters.ElementAtOrDefault(i);
            items[i].Active = character != null;
            thumbnails[i].SetCharacter(character, skinOn: true);
        }
    }
}
