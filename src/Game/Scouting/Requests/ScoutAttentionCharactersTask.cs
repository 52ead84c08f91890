namespace Quorvin.Network;

/// The cards that a scout is about.
public class ScoutAttentionCharactersTask(int gachaId) : ApiTask<ScoutAttentionCharactersTask.ApiResponse>(Get, $"/gachas/{gachaId}/attention")
{
    public sealed class ApiResponse
    {
        public List<Pickup> characters = [];

        public sealed class Pickup
        {
            public int characterId;
        }
    }

    public ApiResponse? Response => Answer;
}
