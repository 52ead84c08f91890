namespace Quorvin.Scene;

/// Who is on a photo, what it is called, and the skill that it holds.
public sealed class PhotoDescription : Component
{
    [Layout] readonly Text girlName = null!, photoTitle = null!, descriptionText = null!;
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject? emptyMessage;

    public void Set(MemorialPhoto photo) =>
        Set(photo, photo.PhotoSkill, photo.PhotoSkill?.description + (photo.CanMixer ? "" : "\n" + Localize.I.Get("MemorialPhotoUnmixable")));

    /// <param name="skill">Null while it isn't certain which one it will be.</param>
    public void Set(MemorialPhoto photo, Model.Master.Skill? skill, string description)
    {
        (girlName.Value, photoTitle.Value) = (photo.ProfileMaster?.FullName ?? "", photo.Name);
        skillTitle.Object.Active = skill != null;
        skillTitle.SetSkill(skill);
        descriptionText.Value = description;
        SetContentVisible(true);
    }

    public void SetContentVisible(bool visible)
    {
        girlName.Object.Active = photoTitle.Object.Active = descriptionText.Object.Active = visible;
        if (!visible) skillTitle.Object.Active = false;
        emptyMessage?.Active = !visible;
    }
}
