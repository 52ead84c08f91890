/*
 * Fills the panel for one photo and switches it with an optional empty message. Both Set overloads
 * end in SetContentVisible(true), so setting a photo also brings back a hidden panel.
 */
namespace Quorvin.Scene;

/// The girl in a photo, its title, and its skill.
public sealed class PhotoDescription : Component
{
    [Layout] readonly Text girlName = null!, photoTitle = null!, descriptionText = null!;
    [Layout] readonly SkillTitle skillTitle = null!;
    [Layout] readonly SceneObject? emptyMessage;

    public void Set(MemorialPhoto photo) =>
        Set(photo, photo.PhotoSkill, photo.PhotoSkill?.description + (photo.CanMixer ? "" : "\n" + Localize.I.Get("MemorialPhotoUnmixable")));

    /// <param name="skill">Null while the skill isn't certain.</param>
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
        // Showing leaves the skill title alone, because Set has already decided it by whether
        // there is a skill. A plain SetContentVisible(true) after hiding therefore doesn't bring
        // the title back.
        if (!visible) skillTitle.Object.Active = false;
        emptyMessage?.Active = !visible;
    }
}
