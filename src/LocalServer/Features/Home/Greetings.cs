/*
 * Serves the home screen and stores the player's choice of the girls shown there. Loading the
 * screen rebuilds c.Save.Mypage step by step from the other features, so a visit also changes the
 * save, and that same object is the answer. Changes to the partner go through ChooseFavorite,
 * which checks the request before it writes.
 */
namespace Quorvin.LocalServer;

/// The girl on the home screen, and the player's partner.
sealed class Greetings : Feature
{
    public Greetings()
    {
        Get("/mypage", c =>
        {
            Occasions.Celebrate(c);
            Events.Deliver(c);
            League.Announce(c, c.Save.Mypage);
            c.Save.Mypage.epithets = [.. Epithets.Owned(c)];
            c.Save.Mypage.announcements = Announcements.IdsFor(c);
            c.Save.Mypage.icon.unreceivedGiftCount = Presents.Waiting(c).Count;
            c.Save.Mypage.icon.unreadCharacterStories = PortalStories.CountUnread(c.Save);
            c.Save.Mypage.icon.displayShopSaleIcon = (int)SalesOf(c);
            c.Save.Mypage.icon.hasIndividualSale = PersonalOffers.IsWaiting(c);
            c.Save.Mypage.icon.ranking = RankingEvents.AtHome(c);
            c.Save.Mypage.icon.festival = ChapterLimits.AtHome(c);
            Scouting.Announce(c, c.Save.Mypage.icon);
            c.Save.Mypage.tomorrow = Outlook.Of(c);
            c.Save.Mypage.aims = Aims.Of(c);
            // Needs the aims set just above: NextFor looks in them for a promotion or showdown,
            // which decides between the league goal and a chapter's opponent.
            c.Save.Mypage.goal = Triumphs.NextFor(c, c.Save.Mypage.aims);
            c.Save.Mypage.placeToSkip = Skips.BestPlace(c);
            // True until some stage has been started once; a stage that is merely in the save with
            // 0 starts doesn't count.
            c.Save.Mypage.isNewcomer = c.Save.Stair.stages.Values.Sum(stage => stage.starts) == 0;
            return new PlayerMypage { mypage = c.Save.Mypage };
        });
        Put("/mypage", c => ChooseFavorite(c, c.Part("mypage")));
        Put("/user/home_character", c => c.Save.Mypage.playerHomeCharacterId = c.Save.Cards.Owned(c.Read<ulong>("playerHomeCharacterId")));
    }

    static MypageIcon.ShopSaleIconState SalesOf(Call c) => (Keepsakes.AreWaiting(c), Exchange.IsWeekend(c)) switch
    {
        (true, true) => MypageIcon.ShopSaleIconState.Both,
        (true, false) => MypageIcon.ShopSaleIconState.Star,
        (false, true) => MypageIcon.ShopSaleIconState.Exchange,
        _ => MypageIcon.ShopSaleIconState.None,
    };

    /// Chooses a card, or a girl regardless of her cards.
    static void ChooseFavorite(Call c, Fields wanted)
    {
        int profile = wanted.Number("playerTrustedCharacterProfileId");
        Refusal.Unless(Master.CharacterProfile.Get(profile) != null, Reason.NotPossible);
        // Without a card the value is 0, which stores just the girl; any other number goes through
        // Cards.Owned first.
        ulong card = wanted.Read("playerTrustedCharacterId", 0ul);
        (c.Save.Mypage.playerTrustedCharacterId, c.Save.Mypage.playerTrustedCharacterProfileId) = (card == 0 ? 0 : c.Save.Cards.Owned(card), profile);
    }
}
