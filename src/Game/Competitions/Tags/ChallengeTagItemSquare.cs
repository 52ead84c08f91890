/*
 * Draws one challenge tag as a tile and passes a press on to whoever set OnPress. SetContent sets
 * the tag, while the owner sets IsSelected, IsFocused and Limit; each of these changes ends in
 * ShowState, which derives the visible effects from all of them together.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// A tag as a tile. An empty one removes the current tag.
public sealed class ChallengeTagItemSquare : Component
{
    /// Why the tag can't be chosen.
    public enum LimitTagType { None, Taken, NgCombination, MatchCount }

    [Layout] readonly Button button = null!;
    [Layout] readonly SceneObject point = null!, removeText = null!, maskEffect = null!, clickEffect = null!, selectEffect = null!;
    [Layout] readonly Text pointText = null!, tagName = null!;
    [Layout] readonly Image tagImage = null!;

    /// <summary>
    /// Starts as an empty tag, so the state can be set and drawn before SetContent is called.
    /// </summary>
    public CompetitionChallengeTag Tag { get; private set; } = CompetitionChallengeTag.SetEmpty();
    public Action? OnPress { get; set; }

    public bool IsSelected { get; set => Show(ref field, value); }
    public bool IsFocused { get; set => Show(ref field, value); }
    public LimitTagType Limit { get; set => Show(ref field, value); }

    /// The tag can't be chosen, but its description can still be read.
    public bool IsMasked => Limit != LimitTagType.None;

    /// <summary>
    /// The handler is read at the time of the press, so OnPress can be set or replaced later. A
    /// masked tile still calls it.
    /// </summary>
    protected override void OnCreated() => button.OnOneClick(() => OnPress?.Invoke());

    public void SetContent(CompetitionChallengeTag tag)
    {
        Tag = tag;
        removeText.Active = tag.IsEmpty();
        tagImage.Picture = PictureOf(tag);
        tagName.Value = tag.IsEmpty() ? "" : tag.title;
        pointText.Value = ChallengeTagTextExtension.TransPoint(tag.additionalChangePointAtWin);
        ShowState();
    }

    /// <summary>
    /// Pads the image number to four digits: 7 becomes tag-0007.
    /// </summary>
    public static Picture? PictureOf(CompetitionChallengeTag tag) => tag.IsEmpty() ? null : Picture.Find($"ui/competition/tag-{tag.imageId:D4}");

    void Show<T>(ref T field, T value)
    {
        // Must come before ShowState, which reads the new value through the property.
        field = value;
        ShowState();
    }

    void ShowState()
    {
        (selectEffect.Active, clickEffect.Active, maskEffect.Active) = (IsSelected, IsFocused, IsMasked);
        // The points give way to the selection and the mask, and an empty tag has none to show.
        point.Active = !Tag.IsEmpty() && !IsSelected && !IsMasked;
    }
}
