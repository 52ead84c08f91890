using Quorvin.Model;

namespace Quorvin.Network;

/// The team of an opponent of the set; of the next one without an index.
public class LeagueMatchOpponentOrderTask(int? index = null)
    : ApiTask<LeagueMatchOpponentOrderTask.OpponentOrder>(Get, $"/league_match/set_matches/{(index == null ? "next" : $"{index}")}")
{
    public sealed class OpponentOrder
    {
        public LeagueMatchOpponent? opponent;
        public LeagueMatchBossOpponent? boss;
    }

    public OpponentOrder? Response => Answer;
}
