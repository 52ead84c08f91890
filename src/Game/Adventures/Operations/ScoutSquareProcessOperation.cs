/*
 * Offers the player's characters who aren't in the company yet, sends the answer to the server and
 * takes over the new resources and line-up, then presents the companion. Closing the dialog
 * without an answer halts the cycle and leaves the square unfinished.
 */
using System.Collections;
using Quorvin.Dialog.AdventureScoutEventDialog;

namespace Quorvin.Adventure.Operation;

/// Offers a new companion. The player may look at the line-up first and come back.
public sealed class ScoutSquareProcessOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var (journey, square) = (AdventureManager.I, AdventureManager.I.CurrentAdventureSquare!);
        var company = journey.AdventureOrder.OrderCharacters;
        AdventureScoutInfo? scout = null;
        // Set before the dialog opens and left set when it gives no answer:
        // OrivelleAdventureMapScene.Unmask then runs the cycle again, and with it this scouting.
        OrivelleAdventureMapScene.CurrentInstance?.NeedReloadGameCycleOnBackFromOrder = true;
        yield return AdventureScoutEventDialog.Ask(new()
        {
            scoutPolicyContents = square.ScoutPolicyInfo,
            characterCandidates = Player.Character.Characters.FindAll(girl => !company.Exists(cell => cell.id == girl.id)),
            orderCharacters = company,
            scoutCount = 1,
            availablePoint = journey.Point,
        }, answer => scout = answer);
        if (scout == null)
        {
            journey.GameCycle.Halt();
            yield break;
        }
        // With an answer given, a later return to the map must not restart the cycle.
        OrivelleAdventureMapScene.CurrentInstance?.NeedReloadGameCycleOnBackFromOrder = false;
        var task = new AdventureSquareScoutTask(scout);
        yield return journey.GameCycle.Request(task, () =>
        {
            square.IsFinished = true;
            journey.SetResource(task.Response!.resource);
            journey.SetOrder(task.Response.orderCharacters);
        });
        if (task.Response != null && Player.Character.GetCharacterById(scout.userCharacterId) is { } companion)
            yield return AdventureCompanionDialog.Ask(companion);
    }
}
