namespace Quorvin.Model;

public partial class PlayerScarecrowDetailController : PlayerModelController<ScarecrowDetail>;
