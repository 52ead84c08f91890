/*
 * Keeps the scarecrow event's tables as PlayerScarecrowRankingCache records.
 */
namespace Quorvin.Model;

public class PlayerScarecrowRankingController : IndexedPlayerModelController<PlayerScarecrowRankingCache>;
