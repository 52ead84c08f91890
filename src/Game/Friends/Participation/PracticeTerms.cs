/*
 * Fills the cost and period labels once, on start, from the shared practice constants, grouping
 * the cost by thousands.
 */
namespace Quorvin.Scene.Participation;

/// The conditions for sending a girl away.
public sealed class PracticeTerms : Component
{
    [Layout] readonly Text costText = null!, periodText = null!;

    protected override void OnStarted()
    {
        var terms = SharedConstants.I.practice;
        (costText.Value, periodText.Value) = ($"{terms.cost:N0}", Localize.I.Format("ParticipationPeriod", terms.period));
    }
}
