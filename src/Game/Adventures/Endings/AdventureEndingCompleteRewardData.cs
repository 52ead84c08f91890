/*
 * Holds what one row of the completion reward list shows.
 */
namespace Quorvin.Scene.OrivelleAdventure.Logic;

public sealed record AdventureEndingCompleteRewardData(GiftableReward reward, DateTime expireAt, bool hasExpiration, bool isAvailable, bool isReceived);
