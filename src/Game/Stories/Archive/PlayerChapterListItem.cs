/*
 * SetData fills the item and replaces the action behind the face button, which is connected only
 * once, so items can be reused for other girls.
 */
namespace Quorvin.Scene;

/// A girl with stories, and whether some of them are new.
public sealed class PlayerChapterListItem : Component
{
    [Layout] readonly Text characterName = null!;
    [Layout] readonly CharacterThumbnailBasis faceImage = null!;
    [Layout] readonly SceneObject newIcon = null!;

    Action? open;

    protected override void OnCreated() => faceImage.Object.Get<Button>().OnOneClick(() => open?.Invoke());

    public void SetData(CharacterStoryProfile profile, Action<int> onClickItem)
    {
        int id = profile.characterProfileId;
        open = () => onClickItem(id);
        newIcon.Active = profile.displayNew;
        // Any card of the girl will do for the face, so the first match is taken; without a card,
        // null is passed.
        faceImage.SetCharacter(Master.Character.FirstOrDefault(card => card.characterProfileId == id)?.CreateCharacter(1), skinOn: true);
        characterName.Value = profile.Master?.FullName ?? "";
    }
}
