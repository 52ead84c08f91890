using System.Collections;

namespace Quorvin.Scene;

// Cheers, the best performers, and what everybody has learnt.
public sealed partial class MatchResultScene
{
    bool experienceApplied;

    IEnumerator ShowPlayers(Argument argument)
    {
        yield break;
    }

    /// The server has done the same with its cards. Observers of the order hear of it.
    void ApplyToCharacters(Argument argument)
    {
        if (experienceApplied || argument.Result is not { } result || Player.Team.Data?.order is not { } order) return;
        experienceApplied = true;
        foreach (var cell in order.Characters) cell.Character?.UpdateByAdditionalExperience(result.gainCharacterExp);
        Player.Team.Set(new() { order = new() { Characters = order.Characters, CaptainId = order.CaptainId, AvailableBench = order.AvailableBench } });
    }
}
