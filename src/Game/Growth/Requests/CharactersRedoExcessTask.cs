/*
 * Sends a new distribution of a card's points, then applies the same points and the cost to the
 * player's data, as no typed answer comes back.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Shares out the points of a card anew, for club budget.
public class CharactersRedoExcessTask(ulong characterId, Excesses? excesses, ulong cost) : ApiTask(Put, $"/characters/{characterId}/redoexcess")
{
    protected override void PrepareRequest()
    {
        if (excesses != null) AddRequestBody("excesses", excesses.ToParam());
    }

    protected override void UpdateModel()
    {
        if (Player.Character.GetCharacterById(characterId) is not { } character) return;
        character.excesses = excesses;
        character.RefreshStatus();
        if (Player.User.Data?.user?.Copy() is not { } user) return;
        // Takes at most what is there, because an unsigned subtraction would wrap around: a budget
        // of 300 and a cost of 500 leave 0.
        user.clubBudget -= Math.Min(user.clubBudget, cost);
        Player.User.Set(new() { user = user });
    }
}
