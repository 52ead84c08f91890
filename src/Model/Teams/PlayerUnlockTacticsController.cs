/*
 * Gives PlayerUnlockTactics the behavior inherited from PlayerModelController, adding nothing.
 */
namespace Quorvin.Model;

public class PlayerUnlockTacticsController : PlayerModelController<PlayerUnlockTactics>;
