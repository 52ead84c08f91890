namespace Quorvin.Model;

public partial class PlayerCompetitionPitcherStatusController : PlayerModelController<PlayerCompetitionPitcherStatus>;
