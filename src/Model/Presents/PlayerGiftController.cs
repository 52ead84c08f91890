/*
 * Keeps a PlayerGift as player data, with all behaviour inherited from PlayerModelController.
 */
namespace Quorvin.Model;

public class PlayerGiftController : PlayerModelController<PlayerGift>;
