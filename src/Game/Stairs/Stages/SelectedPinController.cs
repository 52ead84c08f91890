using Quorvin.Characters;

namespace Quorvin.Scene.Stair;

/// The player's captain, who stands on the selected stage and invites to it.
public sealed class SelectedPinController : Component
{
    [Layout] readonly SmallFigure figure = null!;
    [Layout] readonly Button invitation = null!;
    [Layout] readonly Text invitationWords = null!;
    [Layout] readonly TimelineChart chart = null!;

    StageSymbol? stage;

    protected override void OnCreated()
    {
        invitation.OnOneClick(() => stage?.Press());
        // The stage's panel has a button of its own, and this one would only open the panel again. While new stages open, she still
        // stands on the old one.
        Watch(() => DialogManager.FrontDialog == null && !chart.PreventInput, isMapFree => invitation.Object.Active = isMapFree);
    }

    public void Play(ISymbol symbol)
    {
        figure.Person = Player.Team.Data?.order?.CreateMyOrder().GetCaptainCharacter().Character is { } captain
            ? PersonIds.Of(captain.CharacterProfileId) : "";
        stage = symbol as StageSymbol;
        invitationWords.Key = stage is StoryStageSymbol ? "StairStoryRead" : "CompetitionToMatch";
    }
}
