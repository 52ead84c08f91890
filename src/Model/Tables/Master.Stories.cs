/*
 * Extends Master with the tables for stories, episodes and the Success mode. As in the other parts
 * of the class, a property stores nothing and passes its type through Rows or Of to the current
 * rulebook, so its result can differ between threads and after an update. Most of the tables here
 * have controllers; the rest return Table<T> directly.
 */
using Quorvin.Model;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

public static partial class Master
{
    public static MasterCharacterStoryCharacterController CharacterStoryCharacter => Of<MasterCharacterStoryCharacterController>();
    /// <summary>
    /// Plain rows, while CharacterStoryCharacter above has a controller; the extra stories are not
    /// reached through it here.
    /// </summary>
    public static Table<Model.Master.CharacterStoryExtraStory> CharacterStoryExtraStory => Rows<Model.Master.CharacterStoryExtraStory>();
    public static Table<Model.Master.Episode> Episode => Rows<Model.Master.Episode>();
    public static MasterEpisodeRewardController EpisodeReward => Of<MasterEpisodeRewardController>();
    public static MasterSuccessBonusController SuccessBonus => Of<MasterSuccessBonusController>();
    public static MasterSuccessCharacterCardController SuccessCharacterCard => Of<MasterSuccessCharacterCardController>();
    public static MasterSuccessIntimacyCurveController SuccessIntimacyCurve => Of<MasterSuccessIntimacyCurveController>();
    public static MasterSuccessLandmarkController SuccessLandmark => Of<MasterSuccessLandmarkController>();
    public static MasterSuccessMatchController SuccessMatch => Of<MasterSuccessMatchController>();
    public static MasterSuccessMatchConditionController SuccessMatchCondition => Of<MasterSuccessMatchConditionController>();
    public static MasterSuccessMonthController SuccessMonth => Of<MasterSuccessMonthController>();
    public static MasterSuccessPartnerCharacterLevelController SuccessPartnerCharacterLevel => Of<MasterSuccessPartnerCharacterLevelController>();
    /// <summary>
    /// The planning cards are plain rows, but their conditions and effects come from two
    /// controllers. Reading a card here gives only its own columns.
    /// </summary>
    public static Table<Model.Master.SuccessPlanningCard> SuccessPlanningCard => Rows<Model.Master.SuccessPlanningCard>();
    public static MasterSuccessPlanningCardConditionController SuccessPlanningCardCondition => Of<MasterSuccessPlanningCardConditionController>();
    public static MasterSuccessPlanningCardEffectController SuccessPlanningCardEffect => Of<MasterSuccessPlanningCardEffectController>();
    public static MasterSuccessPointExchangeController SuccessPointExchange => Of<MasterSuccessPointExchangeController>();
    /// <summary>
    /// From here the names no longer run alphabetically: SuccessEventShopItem follows
    /// SuccessPointExchange. Search by name before adding a property, because a second one with the
    /// same name does not compile.
    /// </summary>
    public static MasterSuccessEventShopItemController SuccessEventShopItem => Of<MasterSuccessEventShopItemController>();
    public static MasterSuccessOrderConditionController SuccessOrderCondition => Of<MasterSuccessOrderConditionController>();
    public static Table<Model.Master.SuccessPointConversionRate> SuccessPointConversionRate => Rows<Model.Master.SuccessPointConversionRate>();
    /// <summary>
    /// The items are a plain table and a separate lookup from the SuccessPointExchange controller.
    /// </summary>
    public static Table<Model.Master.SuccessPointExchangeItem> SuccessPointExchangeItem => Rows<Model.Master.SuccessPointExchangeItem>();
    public static Table<Model.Master.SuccessPointGrade> SuccessPointGrade => Rows<Model.Master.SuccessPointGrade>();
    public static MasterSuccessSectionController SuccessSection => Of<MasterSuccessSectionController>();
    public static MasterSuccessStoryController SuccessStory => Of<MasterSuccessStoryController>();
}
