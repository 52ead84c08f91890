namespace Quorvin.Scene.MyPage;

/// The way into the tournament that is on, at home.
public sealed class CompetitionButton : Component, IEndingPlate
{
    [Layout] readonly Text label = null!, note = null!;

    public DateTime EndAt => Player.Competition.CurrentCompetition?.GameEndAt ?? DateTime.MaxValue;

    public void Set()
    {
        var current = Player.Competition.CurrentCompetition;
        Object.Active = current is { InHolding: true } && Player.User.User is { CanPlayCompetition: true };
        if (!Object.Active) return;
        // Its name has that of a region, and she hasn't chosen hers yet.
        label.Value = current!.Entered ? current.MasterModel?.title ?? "" : Localize.I.Get("CompetitionCup");
        note.Value = EventEnd.Until(current.GameEndAt);
    }
}
