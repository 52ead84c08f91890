/*
 * Lists the available tags as squares and writes the player's choice to the TagCollection of the
 * given setting. Both ways of opening run Fill, Mask and Focus in this order: the squares must
 * exist before they get a Limit, and Focus reads that Limit for the description and the OK button.
 * The field place separates the two modes: with a slot number a press only moves the focus,
 * without one it also switches the square on or off. Submit then stores the focused tag or the
 * whole selection.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// Chooses the tag for one slot, or all tags at once. Changes take effect only with "OK".
public sealed class CompetitionChallengeTagSelect : Component
{
    const int PlaceOfCompany = 12;

    [Layout] readonly SceneObject tagButtonParent = null!;
    [Layout] readonly ChallengeTagItemSquare tagItemSquare = null!;
    [Layout] readonly CompetitionChallengeTagDescription tagDescription = null!;
    [Layout] readonly Button okButton = null!;

    /// Fills the empty part of the page, until a tag needs the space.
    [Layout] readonly SceneObject company = null!;

    readonly List<ChallengeTagItemSquare> squares = [];
    IChallengeTagSetting setting = null!;
    /// <summary>
    /// With a slot, this square is the player's choice. IsSelected then keeps showing what was
    /// chosen when the page opened.
    /// </summary>
    ChallengeTagItemSquare? focused;
    int? place; // null when all tags are chosen at once

    /// Runs when the player closes the page.
    public Action? OnSubmit { get; set; }

    /// <summary>
    /// Evaluated anew at each use, so it follows a change of IsSelected at once.
    /// </summary>
    IEnumerable<ChallengeTagItemSquare> Selected => squares.Where(square => square.IsSelected);

    protected override void OnCreated() => okButton.OnOneClick(Submit);

    public void Open(int index, CompetitionChallengeTag indexTag, IChallengeTagSetting model)
    {
        Fill(model, index, withRemoval: !indexTag.IsEmpty());
        // The slot's own tag is left out because it is about to be replaced. With A in this slot
        // and B in another, B becomes Taken and tags that B excludes are blocked, but A and tags
        // that only A excludes stay free.
        Mask(Selected.Where(square => square.Tag.id != indexTag.id));
        Focus(indexTag.IsEmpty() ? null : squares.Find(square => square.Tag.id == indexTag.id));
    }

    public void OpenAllAtOnce(IChallengeTagSetting model)
    {
        Fill(model, null, withRemoval: false);
        Mask(Selected);
        Focus(null);
    }

    void Fill(IChallengeTagSetting model, int? index, bool withRemoval)
    {
        (setting, place, Object.Active) = (model, index, true);
        squares.ForEach(square => square.Object.Destroy());
        squares.Clear();
        var tags = model.ShowUpTags;
        foreach (var tag in withRemoval ? tags.Prepend(CompetitionChallengeTag.SetEmpty()) : tags)
        {
            var square = tagItemSquare.Object.Copy<ChallengeTagItemSquare>(tagButtonParent);
            square.SetContent(tag);
            square.IsSelected = !tag.IsEmpty() && model.TagCollection.Tags.Any(chosen => chosen.id == tag.id);
            square.OnPress = () => Press(square);
            squares.Add(square);
        }
        // The removal square counts too: 11 squares leave the filler visible, 12 hide it.
        company.Active = squares.Count < PlaceOfCompany;
    }

    void Press(ChallengeTagItemSquare square)
    {
        if (place == null && !square.IsMasked)
        {
            // A masked square doesn't get here, but Press still focuses it, so the player can read
            // why it is blocked. The new selection is masked before Focus reads the limits.
            square.IsSelected = !square.IsSelected;
            Mask(Selected);
        }
        Focus(square);
    }

    // Having too few matches left today is a more important reason than a conflict with another tag.
    void Mask(IEnumerable<ChallengeTagItemSquare> chosen)
    {
        var others = chosen.ToList();
        foreach (var square in squares.Where(square => !square.Tag.IsEmpty()))
            square.Limit = square.Tag.IsInsufficientMatchCountTag() ? ChallengeTagItemSquare.LimitTagType.MatchCount
                : place != null && others.Contains(square) ? ChallengeTagItemSquare.LimitTagType.Taken
                : others.Exists(other => other != square && other.Tag.Excludes(square.Tag)) ? ChallengeTagItemSquare.LimitTagType.NgCombination
                : ChallengeTagItemSquare.LimitTagType.None;
    }

    void Focus(ChallengeTagItemSquare? square)
    {
        focused = square;
        squares.ForEach(other => other.IsFocused = other == square);
        // While all tags are chosen at once, the collection doesn't know the new choice yet, so
        // the marks on the page are passed instead.
        tagDescription.SetTagDescription(square, place == null ? Selected.Select(other => other.Tag) : setting.TagCollection.Tags);
        // A null key opens the button. Choosing all at once has no condition, so an empty
        // selection can be submitted as well; a single slot needs a focused square without a
        // limit.
        okButton.OpenUnless(place == null ? null : square?.Limit switch
        {
            null => "NothingChosenYet",
            ChallengeTagItemSquare.LimitTagType.Taken => "CompetitionTagTaken",
            ChallengeTagItemSquare.LimitTagType.NgCombination => "CompetitionTagNotTogether",
            ChallengeTagItemSquare.LimitTagType.MatchCount => "CompetitionChallengeTagInsufficientMatchCount",
            _ => null,
        });
    }

    void Submit()
    {
        // The focus can't be null here, because without a focused square the button isn't open in
        // this mode.
        if (place is { } index) setting.TagCollection.SetTag(index, focused!.Tag);
        else setting.TagCollection.SetTags([.. Selected.Select(square => square.Tag)]);
        OnSubmit?.Invoke();
    }
}
