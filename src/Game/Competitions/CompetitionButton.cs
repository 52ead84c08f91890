/*
 * Shows the home button only while a tournament is being held and the user may play in it. Set
 * reads the state once, so it has to be called again after a change.
 */
namespace Quorvin.Scene.MyPage;

/// The button at home that leads to the current tournament.
public sealed class CompetitionButton : Component, IEndingPlate
{
    [Layout] readonly Text note = null!;

    /// <summary>
    /// Without a tournament this is later than any real end.
    /// </summary>
    public DateTime EndAt => Player.Competition.CurrentCompetition?.GameEndAt ?? DateTime.MaxValue;

    public void Set()
    {
        var current = Player.Competition.CurrentCompetition;
        Object.Active = current is { InHolding: true } && Player.User.User is { CanPlayCompetition: true };
        if (!Object.Active) return;
        note.Value = EventEnd.Until(current!.GameEndAt);
    }
}
