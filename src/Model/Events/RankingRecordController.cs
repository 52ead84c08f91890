/*
 * Keeps the ranking tables as RankingRecord entries, whose Id is their rankingId.
 */
namespace Quorvin.Model;

public class RankingRecordController : IndexedPlayerModelController<RankingRecord>;
