namespace Quorvin.Network;

/// Takes a card into the hall of fame.
public class CharacterHallOfFameTask(ulong characterId) : ApiTask<Model.CharacterHallOfFame>(Post, $"/characters/{characterId}/hall_of_fames")
{
    protected override void UpdateModel() => Answer?.Apply();
}
