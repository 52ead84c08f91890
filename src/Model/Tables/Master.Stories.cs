using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

public static partial class Master
{
    public static MasterCharacterStoryCharacterController CharacterStoryCharacter => Of<MasterCharacterStoryCharacterController>();
    public static Table<Model.Master.CharacterStoryExtraStory> CharacterStoryExtraStory => Rows<Model.Master.CharacterStoryExtraStory>();
    public static Table<Model.Master.Episode> Episode => Rows<Model.Master.Episode>();
    public static MasterSuccessCharacterCardController SuccessCharacterCard => Of<MasterSuccessCharacterCardController>();
    public static Table<Model.Master.SuccessPlanningCard> SuccessPlanningCard => Rows<Model.Master.SuccessPlanningCard>();
    public static MasterSuccessPointExchangeController SuccessPointExchange => Of<MasterSuccessPointExchangeController>();
}
