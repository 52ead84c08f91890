/*
 * Fills the panel beside the tag choice with the name, picture, points and limit of one square's
 * tag. The select page calls SetTagDescription whenever its focus changes, after it has set the
 * square's Limit, since that value decides which reason is shown. No square, or one with the empty
 * tag, brings up the nonSelect part instead.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The description of the tag that was pressed last.
public sealed class CompetitionChallengeTagDescription : Component
{
    [Layout] readonly Text tagName = null!, tagDescription = null!, pointDescription = null!, limitDescription = null!;
    [Layout] readonly Image tagImage = null!;
    [Layout] readonly SceneObject nonSelect = null!, point = null!, remit = null!;

    /// <param name="selected">The other chosen tags.</param>
    public void SetTagDescription(ChallengeTagItemSquare? square, IEnumerable<CompetitionChallengeTag> selected)
    {
        bool shown = square is { } && !square.Tag.IsEmpty();
        nonSelect.Active = !shown;
        tagName.Object.Active = tagImage.Object.Active = tagDescription.Object.Active = point.Active = shown;
        // Hidden before the early return, so that the limit of the previous tag doesn't stay on
        // the page when nothing is shown.
        remit.Active = false;
        if (!shown) return;
        var tag = square!.Tag;
        (tagName.Value, tagDescription.Value, tagImage.Picture) = (tag.GetTagNameDescription(), tag.description, ChallengeTagItemSquare.PictureOf(tag));
        pointDescription.Value = ChallengeTagTextExtension.TransPoint(tag.additionalChangePointAtWin);
        limitDescription.Value = square.Limit switch
        {
            ChallengeTagItemSquare.LimitTagType.MatchCount => ChallengeTagTextExtension.GetInsufficientMatchCountDescription(),
            ChallengeTagItemSquare.LimitTagType.Taken => ChallengeTagTextExtension.GetTakenDescription(),
            ChallengeTagItemSquare.LimitTagType.NgCombination => tag.GetLimitNgTagDescription(selected),
            _ => tag.GetLimitClassDescription(),
        };
        // A tag without a limit and without class bounds gives an empty text, and then the box
        // stays hidden.
        remit.Active = limitDescription.Value != "";
    }
}
