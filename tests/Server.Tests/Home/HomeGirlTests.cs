/*
 * Makes both choices from other pages: buttons on the detail of a card set the girl at home and
 * the partner, and the album page of a profile sets a partner without a card. After each of these
 * taps the test waits until the player's data has changed.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Home;

public sealed class HomeGirlTests : GameFixture
{
    static Mypage Home => Player.Mypage.Data!.mypage!;

    [Fact]
    public void A_girl_is_chosen_with_one_press_as_a_card_or_only_as_a_person()
    {
        var girl = Player.Character.Characters.Last();
        CharacterDetailDialog.Open(new(girl));
        game.Host.Seconds(1);
        game.Tap("homeCharacterButton");
        game.Until(() => Home.playerHomeCharacterId == girl.id);
        game.Host.Seconds(0.6f);
        game.Tap("myPageFavoriteButton");
        game.Until(() => girl.favorite);
        game.Send(new Network.MypageTask());
        Assert.Equal((girl.id, girl.id), (Home.playerHomeCharacterId, Home.playerTrustedCharacterId));

        SceneUtility.ChangeSceneByPath("album/5");
        game.Until(() => game.Shows<CharacterPortalDetailScene>());
        game.Host.Seconds(1);
        game.Tap("checkButtonOff");
        game.Until(() => Home.playerTrustedCharacterProfileId == 5);
        // The card chosen above is no longer the partner once a mere person has taken her place.
        Assert.Equal(0ul, Home.playerTrustedCharacterId);
    }
}
