/*
 * Draws a photo from three independent parts: girl, position and level. Set fills all three and
 * decides whether the frame can be pressed, while callers that know only some parts use the single
 * setters, where 0 or None stands for unknown. A new frame starts cleared.
 */
using Quorvin.Card;

namespace Quorvin.Scene;

/// A photo in its white frame: the girl, her position, and its stars. Unknown parts look undeveloped.
public sealed class MemorialPhotoFrame : Component
{
    Action? onClick;

    [Layout] readonly Image character = null!, frameBase = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Image[] levels = [];
    [Layout] readonly Picture levelSprite = null!, maxLevelSprite = null!, missingLevelSprite = null!;

    /// Plays over the stars of a photo with the highest level.
    [Layout] readonly SceneObject levelMaxAnimation = null!;
    [Layout] readonly Button button = null!;

    protected override void OnCreated()
    {
        // The handler is attached once and reads the action at the time of the tap, so a reused
        // frame runs its latest one.
        button.OnClick(() => onClick?.Invoke());
        Clear();
    }

    public void Clear()
    {
        SetCharacter(0);
        SetPosition(Position.Index.None);
        SetLevel(0);
    }

    /// <param name="action">Runs on a tap. Without it, the photo can't be pressed.</param>
    public void Set(MemorialPhoto photo, Action? action = null)
    {
        SetCharacter(photo.characterProfileId);
        SetPosition(photo.Position);
        SetLevel(photo.Level);
        onClick = action;
        button.Object.Active = action != null;
    }

    public void SetCharacter(int characterProfileId) => character.Picture = PhotoPictures.Of(characterProfileId);

    public void SetPosition(Position.Index index)
    {
        position.Object.Active = index != Position.Index.None;
        position.Position = index;
        // The switch binds tighter than the plus, so it picks only the end of the name, as in
        // photo-catcher.
        frameBase.Picture = Picture.Find("ui/memorials/photo-" + Position.GetGroup(index) switch
        {
            Position.Group.Pitcher => "pitcher",
            Position.Group.Catcher => "catcher",
            Position.Group.Infielder => "infield",
            Position.Group.Outfielder => "outfield",
            _ => "none",
        });
    }

    public void SetLevel(int level)
    {
        // With five stars and a highest level of 5, level 3 gives three filled and two missing
        // stars, level 5 gives five special ones, and level 0 hides them all.
        bool highest = level >= SharedConstants.I.memorialPhoto.levelMax;
        for (int i = 0; i < levels.Length; i++)
        {
            levels[i].Object.Active = level > 0;
            levels[i].Picture = highest ? maxLevelSprite : i < level ? levelSprite : missingLevelSprite;
        }
        levelMaxAnimation.Active = highest;
    }
}
