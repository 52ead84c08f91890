/*
 * Fills one row of the visitor list from a VisitorHistory. Whether names appear is a single switch
 * per world, shared by the rows and read only in Show, so rows must be shown again after it
 * changes.
 */
using System.Globalization;

namespace Quorvin.Scene.Competition;

/// The visitor's runs stand first.
public sealed class VisitorMatchResultItem : Component
{
    static readonly PerWorld<bool> ShowsNames = new(() => false);

    [Layout] readonly SceneObject winLabel = null!, loseLabel = null!, drawLabel = null!;
    [Layout] readonly Text schoolName = null!, score = null!, point = null!, matchDate = null!;

    public static bool ShowOpponentName { get => ShowsNames.Value; set => ShowsNames.Value = value; }

    public void Show(VisitorHistory history)
    {
        (winLabel.Active, loseLabel.Active, drawLabel.Active) = (history.Win, history.Lose, history.Draw);
        schoolName.Value = ShowOpponentName ? history.SchoolNameCompletion() : Localize.I.Get("CompetitionNameHidden");
        schoolName.Color = Theme.Color(ShowOpponentName ? "ink.text" : "ink.textSoft");
        score.Value = $"{history.VisitorScore} - {history.UserScore}";
        // The three sections are for positive, negative and zero: 12 gives "+12", -5 gives "-5"
        // and 0 gives "0".
        point.Value = $"{history.ChangedPoint:+0;-0;0}";
        // The invariant culture keeps "/" and ":" from turning into the separators of the device's
        // language.
        matchDate.Value = history.MatchDate.ToString("M/dd HH:mm:ss", CultureInfo.InvariantCulture);
    }
}
