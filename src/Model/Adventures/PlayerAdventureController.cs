namespace Quorvin.Model;

public partial class PlayerAdventureController : PlayerModelController<PlayerAdventure>;
