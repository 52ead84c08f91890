namespace Quorvin.Model;

public partial class LeagueMatchOpponentListController : PlayerModelController<LeagueMatchOpponentList>;
