/*
 * Holds the progress of the player's run; all its behavior is inherited from
 * PlayerModelController.
 */
namespace Quorvin.Model;

public class PlayerSuccessProgressController : PlayerModelController<PlayerSuccessProgress>;
