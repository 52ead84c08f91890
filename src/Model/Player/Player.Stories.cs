/*
 * Adds the controllers for stories and the success mode to Player. Holding is generic, so each
 * field keeps its concrete type, while the shared list knows the controllers only as IPlayerData.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerCharacterStoryController CharacterStory = Holding(new PlayerCharacterStoryController());
    public static readonly PlayerStoryListSuccessController StoryListSuccess = Holding(new PlayerStoryListSuccessController());
    public static readonly PlayerSuccessStoryController SuccessStory = Holding(new PlayerSuccessStoryController());
    public static readonly PlayerSuccessProgressController SuccessProgress = Holding(new PlayerSuccessProgressController());
    public static readonly PlayerSuccessOrderController SuccessOrder = Holding(new PlayerSuccessOrderController());
    public static readonly SuccessPointExchangeItemController SuccessPointExchangeItem = Holding(new SuccessPointExchangeItemController());
}
