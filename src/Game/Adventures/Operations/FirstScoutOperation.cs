using System.Collections;
using Quorvin.Dialog;
using Quorvin.Dialog.AdventureScoutEventDialog;

namespace Quorvin.Adventure.Operation;

/// Chooses the first companions, one after the other. The server hears of them together.
public sealed class FirstScoutOperation : IMapGameCycleOperation
{
    public IEnumerator Play()
    {
        var journey = AdventureManager.I;
        List<Character> candidates = [.. Player.Character.Characters];
        var (chosen, answers, points) = (new List<TeamCharacter>(), new List<AdventureScoutInfo>(), journey.Point);
        foreach (var (i, offer) in journey.FirstScouts.Index())
        {
            AdventureScoutInfo? answer = null;
            yield return AdventureScoutEventDialog.Ask(new()
            {
                scoutPolicyContents = [.. offer.adventureSquareContentIds.Select(id => new AdventureScoutPolicyContent(Manager.Master.AdventureSquareContent.Get(id)))],
                characterCandidates = candidates,
                orderCharacters = chosen,
                scoutCount = i + 1,
                firstScout = true,
                availablePoint = points,
            }, scout => answer = scout);
            if (answer == null)
            {
                journey.GameCycle.Halt();
                yield break;
            }
            answers.Add(answer);
            if (candidates.Find(girl => girl.id == answer.userCharacterId) is not { } companion) continue;
            candidates.Remove(companion);
            points -= Manager.Master.AdventureScoutRequirePoint.GetRequirePoint(companion);
            chosen.Add(new(companion));
        }
        var task = new AdventureFirstScoutTask(answers);
        yield return journey.GameCycle.Request(task, () =>
        {
            journey.SetAdventureState(task.Response!.state);
            journey.SetSquares(task.Response.squares, 0);
            journey.SetOrder(task.Response.orderCharacters);
            journey.SetResource(task.Response.resource);
        });
    }
}
