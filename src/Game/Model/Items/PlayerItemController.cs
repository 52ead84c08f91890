namespace Quorvin.Model;

public partial class PlayerItemController : PlayerModelController<PlayerItem>;
