/*
 * Binds PlayerLevelupCampaign to the shared PlayerModelController and adds nothing of its own.
 */
namespace Quorvin.Model;

public class PlayerLevelupCampaignController : PlayerModelController<PlayerLevelupCampaign>;
