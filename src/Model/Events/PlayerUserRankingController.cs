namespace Quorvin.Model;

public class PlayerUserRankingController : IndexedPlayerModelController<UserRanking>;
