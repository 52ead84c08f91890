namespace Quorvin.Model;

public partial class PlayerMypageController : PlayerModelController<PlayerMypage>;
