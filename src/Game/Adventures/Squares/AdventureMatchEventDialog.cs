/*
 * Shows the player's team beside the rival team before a match, with captains, grades, school
 * names and the reward text. Show stores the argument and fills the view from it; the start button
 * later takes the match detail from that stored argument into the confirmation scene. The close
 * button shares its handler with the back key, which leaves the map instead of closing the dialog
 * with an answer.
 */
using Quorvin.Adventure;
using Quorvin.Scene.Order;

namespace Quorvin.Dialog.AdventureMatchEventDialog;

/// Another school blocks the road. The player can rest before the match, but not avoid it.
public sealed class AdventureMatchEventDialog : DialogBase<AdventureMatchEventDialog, AdventureMatchEventDialog.Argument, bool>
{
    public sealed record Argument
    {
        public Model.Team playerTeam = new();
        public MatchDetail matchDetail = new();
        public string matchDescription = "";
    }

    [Layout] readonly CharacterListItemRectangular playerCard = null!, rivalCard = null!;
    [Layout] readonly TeamEvaluation playerGrade = null!, rivalGrade = null!;
    [Layout] readonly Text playerName = null!, rivalName = null!, matchRewardText = null!;
    [Layout] readonly SupportItemButtonUnit supportItemButtonUnit = null!;
    [Layout] readonly Button matchStartButton = null!, closeButton = null!;

    Argument argument = new();

    protected override void OnCreated()
    {
        // The lambda reads the field when clicked, not when registered, so it uses the argument of
        // the latest Show.
        matchStartButton.OnOneClick(() => OrivelleAdventureMatchConfirmationScene.ChangeScene(new() { MatchDetail = argument.matchDetail }));
        closeButton.OnOneClick(OnBackEvent);
    }

    protected override void OnBackEvent() => QuitMapHelper.QuitMap();

    public override void Show(Argument argument)
    {
        this.argument = argument;
        var (own, rival) = (argument.playerTeam, argument.matchDetail.order!);
        // If the captain's cell is missing or empty, a dummy of the default order's captain is
        // shown; if there is none either, the card stays as it is.
        Show(playerCard, own.Characters.Find(cell => cell.id == own.CaptainId)?.Character
            ?? AdventureManager.I.DefaultOrder.Find(person => person.isCaptain)?.CreatDummy());
        Show(rivalCard, AtHerBest(rival.GetCaptain()?.Character));
        playerGrade.SetImage(StrengthOf(own));
        rivalGrade.SetImage(rival.teamGradeScore);
        (playerName.Value, rivalName.Value) = (Player.User.User?.FullSchoolName ?? "", argument.matchDetail.SchoolNameCompletion());
        matchRewardText.Value = argument.matchDescription;
        supportItemButtonUnit.Reload();
    }

    /// The strength of all players, including helpers.
    public static int StrengthOf(Model.Team team) =>
        TeamStrength.WithoutBonuses(team.Characters, team.GetCaptainSkills()).Score.TotalScore;

    /// The captain with all awakenings, for the picture.
    static Character? AtHerBest(Character? captain)
    {
        // With no captain, or no master card for her highest awakening, the input is returned
        // unchanged. Otherwise a new card is built at her level, and her skin and uniform are
        // carried over.
        if (captain == null || Master.Character.Get(Master.Awakening.GetUpperLimitAwakeningCharacterId(captain.characterId)) is not { } card) return captain;
        var best = card.CreateCharacter(captain.level);
        (best.skinCharacterId, best.uniform) = (captain.skinCharacterId, captain.uniform);
        return best;
    }

    static void Show(CharacterListItemRectangular card, Character? captain)
    {
        if (captain == null) return;
        card.SetCharacter(captain, skinOn: true);
        card.HidePosition();
    }
}
