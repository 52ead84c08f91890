/*
 * Adds the controllers for banners, news, the tutorial, the menu and visitors to Player. Their
 * place in the list that Player.Clear goes through isn't fixed relative to other groups, so no
 * Clear should depend on another one having run.
 */
using Quorvin.Model;

namespace Quorvin.Manager;

public static partial class Player
{
    public static readonly PlayerMypageBannerController MypageBanner = Holding(new PlayerMypageBannerController());
    /// <summary>
    /// Only the feed is held here; the read ids are in the preferences.
    /// </summary>
    public static readonly PlayerBroadcastsController Broadcasts = Holding(new PlayerBroadcastsController());
    public static readonly PlayerPolicyNoteController PolicyNote = Holding(new PlayerPolicyNoteController());
    public static readonly PlayerTutorialProgressController TutorialProgress = Holding(new PlayerTutorialProgressController());
    public static readonly PlayerGlobalMenuCustomController GlobalMenuCustom = Holding(new PlayerGlobalMenuCustomController());
    public static readonly PlayerFriendshipController Friendship = Holding(new PlayerFriendshipController());
    public static readonly PlayerVisitorController Visitor = Holding(new PlayerVisitorController());
    public static readonly PlayerCollectingMobilisationController CollectingMobilisation = Holding(new PlayerCollectingMobilisationController());
}
