using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Master
{
    public static readonly MasterCharacterStoryExtraStoryController CharacterStoryExtraStory = new();
    public static readonly MasterEpisodeController Episode = new();
    public static readonly MasterSuccessCharacterCardController SuccessCharacterCard = new();
    public static readonly MasterSuccessPlanningCardController SuccessPlanningCard = new();
    public static readonly MasterSuccessPointExchangeController SuccessPointExchange = new();
}
