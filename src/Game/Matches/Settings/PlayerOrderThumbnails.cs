namespace Quorvin.Scene.MatchSetting;

/// The faces of a batting order. Places without anybody are away.
public sealed class PlayerOrderThumbnails : Component
{
    [Layout] readonly CharacterListItem[] thumbnails = null!;
    [Layout] readonly SceneObject[] items = null!; // what holds each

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
