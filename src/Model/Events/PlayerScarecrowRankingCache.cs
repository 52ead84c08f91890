namespace Quorvin.Model;

/// A table of the scarecrow event, with its type.
public class PlayerScarecrowRankingCache : PlayerRecord
{
    public PlayerScarecrowRankingCache(uint id, RankingRecord record, long expire) => (Id, RankingRecord, expireAt) = (id, record, expire);

    public override uint Id { get; }
    public RankingRecord RankingRecord { get; }
}
