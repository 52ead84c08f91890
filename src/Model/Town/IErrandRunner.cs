using Quorvin.Model.Master;

namespace Quorvin.Model;

/// What the rules of the errands ask a school, in the game and on its server.
public interface IErrandRunner
{
    bool IsOnErrand { get; }
    bool Remembers(QuestFlag flag);

    /// Null while she has never been in the club.
    int? TrustRankOf(int profileId);
    bool HasCard(int characterId);
    bool Has(Item item);
}
