namespace Quorvin.Model;

public partial class PlayerScarecrowController : PlayerModelController<Scarecrows>;
