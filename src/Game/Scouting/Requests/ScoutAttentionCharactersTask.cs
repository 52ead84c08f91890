using Quorvin.Model;

namespace Quorvin.Network;

/// The cards that a scout is about.
public class ScoutAttentionCharactersTask(int gachaId) : ApiTask<Attention>(Get, $"/gachas/{gachaId}/attention")
{
    public Attention? Response => Answer;
}
