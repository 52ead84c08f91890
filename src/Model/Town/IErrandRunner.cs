using Quorvin.Model.Master;

namespace Quorvin.Model;

/// The data about a school that the rules of the errands need, in the game and on its server.
public interface IErrandRunner
{
    bool IsOnErrand { get; }
    bool Remembers(QuestFlag flag);

    /// Null if she was never in the club.
    int? TrustRankOf(int profileId);
    bool HasCard(int characterId);
    bool Has(Item item);
}
