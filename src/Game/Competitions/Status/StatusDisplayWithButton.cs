/*
 * Adds one button for each phase of the tournament to the common standing. SetStatus decides which
 * is visible, and all three lead to the same scene through ToCompetitionTopScene.
 */
namespace Quorvin.Scene.Competition;

/// The version for the steps, with a button that leads to the tournament.
public sealed class StatusDisplayWithButton : CompetitionStatusBaseDisplay
{
    [Layout] readonly Button challengeButton = null!, aggregatingButton = null!, resultButton = null!;
    [Layout] readonly Text heading = null!;

    protected override void OnCreated()
    {
        foreach (var button in new[] { challengeButton, aggregatingButton, resultButton }) button.OnOneClick(ToCompetitionTopScene);
    }

    public override void SetStatus(Model.Competition competition)
    {
        base.SetStatus(competition);
        // Written only during the playing period; in other phases the heading keeps its text.
        if (competition.InHolding) heading.Value = EventEnd.Until(competition.GameEndAt);
        challengeButton.Object.Active = competition.InHolding;
        aggregatingButton.Object.Active = competition is { Entered: true, InAggregating: true };
        // Unlike the challenge button, this one and the counting one need the school to have
        // entered.
        resultButton.Object.Active = competition is { Entered: true, InHolding: false, IsAggregated: true };
    }

    public void ToCompetitionTopScene()
    {
        // Model is filled by SetStatus, so a press before that does nothing.
        if (Model == null) return;
        if (Model.InHolding) AudioManager.I.PlaySe(Sound.TournamentGate);
        CompetitionTopScene.ChangeScene(Model);
    }
}
