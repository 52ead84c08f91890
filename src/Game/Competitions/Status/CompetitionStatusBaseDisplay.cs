/*
 * Writes a tournament's name, the school, its points and its class into whichever parts the layout
 * provides; missing parts are skipped through null checks. SetStatus also stores the tournament in
 * Model, which derived displays can use later. Subclasses call it first and then fill their own
 * parts.
 */
namespace Quorvin.Scene.Competition;

/// The school's standing in a tournament. Each screen's layout has only the parts that it needs.
public class CompetitionStatusBaseDisplay : Component
{
    [Layout] readonly Text? schoolName, point, className, local;
    [Layout] readonly ClassIcon? classIcon;
    [Layout] readonly SceneObject? month, notEntryMessage;

    public Model.Competition? Model { get; private set; }

    public virtual void SetStatus(Model.Competition competition)
    {
        Model = competition;
        // Points and class are shown only under all three conditions, which is also why Status can
        // be used without a null check below.
        bool known = competition is { Entered: true, InAggregating: false, Status: not null };
        month?.InChildren<Text>(inactive: true)!.Value = competition.MasterModel?.title ?? "";
        schoolName?.Object.Active = competition.Entered;
        schoolName?.Value = Player.User.User?.FullSchoolName ?? "";
        local?.Value = competition.Entered ? Localize.I.Format("CompetitionLocalFormatOnPreparation", competition.Local?.title) : "";
        // While results are being counted, an entered school sees a notice instead of points; all
        // remaining cases give "-".
        point?.Value = known ? competition.PointString : competition is { Entered: true, InAggregating: true }
            ? Localize.I.Get("CompetitionInAggregating") : "-";
        className?.Value = known ? competition.Status!.CompetitionClass?.title ?? "" : "";
        classIcon?.Object.Active = known;
        if (known) classIcon?.SetClass(competition.Status!.CompetitionClassId);
        notEntryMessage?.Active = !competition.Entered;
        Object.Active = true;
    }

    public void HideIcon() => classIcon?.Object.Active = false;

    /// Formats a place in a table; "-" when there is none.
    protected static string PlaceOf(int rank, string none = "-") => rank < 1 ? none : CompetitionMatch.FormatRank(rank);
}
