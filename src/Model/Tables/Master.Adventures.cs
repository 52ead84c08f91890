/*
 * Gives the adventure tables their names in code, as properties of the partial class Master. A
 * table with a controller class of its own is fetched with Of, and one for which the general Table
 * is enough with Rows. The properties store nothing themselves: each access calls Of or Rows
 * again, so callers reach the tables through here and needn't create a controller.
 */
namespace Quorvin.Manager;

public static partial class Master
{
    /// <summary>
    /// Model.Master is the namespace of the row types. The prefix is needed because Master alone
    /// would mean this class.
    /// </summary>
    public static Model.Table<Model.Master.Adventure> Adventure => Rows<Model.Master.Adventure>();
    /// <summary>
    /// Typed as the controller and not as a general table, so that callers can use its own lookups
    /// without a cast.
    /// </summary>
    public static Model.Master.MasterAdventureMapController AdventureMap => Of<Model.Master.MasterAdventureMapController>();
    public static Model.Master.MasterAdventureSquareController AdventureSquare => Of<Model.Master.MasterAdventureSquareController>();
    public static Model.Master.MasterAdventureSquareRouteController AdventureSquareRoute => Of<Model.Master.MasterAdventureSquareRouteController>();
    public static Model.Master.MasterAdventureSquareContentController AdventureSquareContent => Of<Model.Master.MasterAdventureSquareContentController>();
    /// <summary>
    /// Without a controller class there is no place for an index, so a search by another column has
    /// to filter the rows or needs a new controller first.
    /// </summary>
    public static Model.Table<Model.Master.AdventureSquareEventChoice> AdventureSquareEventChoice => Rows<Model.Master.AdventureSquareEventChoice>();
    public static Model.Master.MasterAdventureChartNodeController AdventureChartNode => Of<Model.Master.MasterAdventureChartNodeController>();
    public static Model.Master.MasterAdventureChartPathController AdventureChartPath => Of<Model.Master.MasterAdventureChartPathController>();
    public static Model.Master.MasterAdventureChartNodeEndingGroupController AdventureChartNodeEndingGroup =>
        Of<Model.Master.MasterAdventureChartNodeEndingGroupController>();
    public static Model.Table<Model.Master.AdventureEnding> AdventureEnding => Rows<Model.Master.AdventureEnding>();
    public static Model.Master.MasterAdventureGradeScoreController AdventureGradeScore => Of<Model.Master.MasterAdventureGradeScoreController>();
    /// <summary>
    /// Changing a property from Rows to Of changes its type, too. Callers that use only the members
    /// of Table still compile if the new controller derives from it, as
    /// MasterSuccessSectionController does.
    /// </summary>
    public static Model.Table<Model.Master.AdventureReward> AdventureReward => Rows<Model.Master.AdventureReward>();
    public static Model.Master.MasterAdventureRewardSetController AdventureRewardSet => Of<Model.Master.MasterAdventureRewardSetController>();
    public static Model.Table<Model.Master.AdventureEndingCompleteReward> AdventureEndingCompleteReward => Rows<Model.Master.AdventureEndingCompleteReward>();
    public static Model.Master.MasterAdventureShopProductController AdventureShopProduct => Of<Model.Master.MasterAdventureShopProductController>();
    public static Model.Table<Model.Master.AdventureScoutPolicy> AdventureScoutPolicy => Rows<Model.Master.AdventureScoutPolicy>();
    /// <summary>
    /// The type argument of Of has to be the declared controller type, as in the other properties;
    /// another one would not compile unless it converts to it.
    /// </summary>
    public static Model.Master.MasterAdventureScoutRequirePointController AdventureScoutRequirePoint =>
        Of<Model.Master.MasterAdventureScoutRequirePointController>();
    public static Model.Table<Model.Master.AdventureSupportEffect> AdventureSupportEffect => Rows<Model.Master.AdventureSupportEffect>();
}
