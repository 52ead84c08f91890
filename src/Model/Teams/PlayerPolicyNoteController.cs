/*
 * Gives PlayerPolicyNote the behavior inherited from PlayerModelController, adding nothing.
 */
namespace Quorvin.Model;

public class PlayerPolicyNoteController : PlayerModelController<PlayerPolicyNote>;
