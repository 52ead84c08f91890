/*
 * Goes through the journey's first scout offers in order, replaying stored answers and asking for
 * the missing ones, then sends them in one request. The answers live in journey.FirstCompanions
 * and so outlast this operation, while candidates and points are worked out anew from them. Each
 * replayed answer takes its girl and her cost away before the next is checked.
 */
using System.Collections;
using Quorvin.Dialog.AdventureScoutEventDialog;

namespace Quorvin.Adventure.Operation;

/// Chooses the first companions one by one; the server receives them all together. A player who takes a break continues with the next one.
public sealed class FirstScoutOperation : IMapGameCycleOperation
{
    /// <summary>
    /// A copy of the player's list, because Play removes girls from it. Play uses up points too, so
    /// each run needs a new instance.
    /// </summary>
    readonly List<Character> candidates = [.. Player.Character.Characters];
    int points = AdventureManager.I.Point;

    public IEnumerator Play()
    {
        var journey = AdventureManager.I;
        var (chosen, answers) = (new List<TeamCharacter>(), journey.FirstCompanions);
        foreach (var (i, offer) in journey.FirstScouts.Index())
        {
            // Later answers were chosen with the girls and points that this one left, so they are
            // dropped with it. With three offers and one valid answer, i = 0 is replayed and i = 1
            // is asked.
            if (i < answers.Count && !StillHolds(answers[i], offer)) answers.RemoveRange(i, answers.Count - i);
            if (i == answers.Count) yield return Ask(offer, chosen, answers);
            // Still equal after asking means that the dialog gave no answer; the earlier ones stay
            // stored for the next run.
            if (i == answers.Count)
            {
                journey.GameCycle.Halt();
                yield break;
            }
            if (candidates.Find(girl => girl.id == answers[i].userCharacterId) is not { } companion) continue;
            candidates.Remove(companion);
            points -= Manager.Master.AdventureScoutRequirePoint.GetRequirePoint(companion);
            chosen.Add(new(companion));
        }
        var task = new AdventureFirstScoutTask([.. answers]);
        // The task has its own copy, so emptying the shared list leaves the request whole.
        answers.Clear();
        yield return journey.GameCycle.Request(task, () =>
        {
            journey.SetAdventureState(task.Response!.state);
            journey.SetSquares(task.Response.squares);
            journey.SetOrder(task.Response.orderCharacters);
            journey.SetResource(task.Response.resource);
        });
    }

    /// Without an answer from the player, the selection pauses.
    Wait Ask(FirstScoutInfo offer, List<TeamCharacter> chosen, List<AdventureScoutInfo> answers) => AdventureScoutEventDialog.Ask(new()
    {
        scoutPolicyContents = [.. offer.adventureSquareContentIds.Select(id => new AdventureScoutPolicyContent(Manager.Master.AdventureSquareContent.Get(id)))],
        characterCandidates = candidates,
        orderCharacters = chosen,
        scoutCount = answers.Count + 1,
        firstScout = true,
        availablePoint = points,
    }, answer =>
    {
        if (answer != null) answers.Add(answer);
    });

    /// The girl may have changed or left during a break.
    bool StillHolds(AdventureScoutInfo answer, FirstScoutInfo offer) => answer.userCharacterId == 0
        || offer.adventureSquareContentIds.Contains(answer.adventureSquareContentId)
        && candidates.Exists(girl => girl.id == answer.userCharacterId && !girl.IsInPractice()
            && Manager.Master.AdventureScoutRequirePoint.GetRequirePoint(girl) <= points);
}
