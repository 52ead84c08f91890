/*
 * Shows one trophy's picture, texts and date when a place on TrophyScene's shelf is pressed, and
 * hides itself on close.
 */
namespace Quorvin.Scene;

/// The story of one trophy.
public sealed class TrophyDetail : Component
{
    [Layout] readonly Image imageTrophy = null!;
    [Layout] readonly Text textTitle = null!, textTournamentTitle = null!, textAwardedAt = null!, textDescription = null!;
    [Layout] readonly Button buttonClose = null!;

    protected override void OnCreated() => buttonClose.OnOneClick(() => Object.Active = false);

    public void SetDetail(Trophy trophy)
    {
        Object.Active = true;
        if (trophy.MasterData is not { } row) return;
        imageTrophy.Picture = TrophyCommon.GetTrophySprite(row.imageId);
        (textTitle.Value, textTournamentTitle.Value, textDescription.Value) = (row.title, row.tournamentTitle, row.description);
        // Year, month and day are passed apart so that the localized text can set their order; an
        // unreadable date leaves the line empty.
        textAwardedAt.Value = TrophyScene.DayOf(trophy) is { } day ? Localize.I.Format("TrophyDate", day.Year, day.Month, day.Day) : "";
    }
}
