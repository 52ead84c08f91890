using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// How far the player has come.
public class AdventureDetailTask(int adventureId) : ApiTask<AdventureDetail>(Get, $"/adventures/{adventureId}")
{
    public AdventureDetail? ResponseData => Answer;
}
