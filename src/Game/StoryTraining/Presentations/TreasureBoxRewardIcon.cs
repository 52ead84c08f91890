/*
 * Gives treasure box counts their own type, with the behaviour inherited from CountBadge.
 */
namespace Quorvin.GUI;

public sealed class TreasureBoxRewardIcon : CountBadge;
