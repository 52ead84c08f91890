/*
 * Drives the two dialogs that choose the girl at home and the partner, and compares the answer
 * they emit with what Player.Mypage holds afterwards. A test subscribes before it calls Answer,
 * because the handler writes the field on which Answer waits.
 */
using Quorvin.Model;
using Quorvin.Scene;
using R3;

namespace Quorvin.Home;

public sealed class HomeCharacterDialogTests : IDisposable
{
    readonly TestGame game = TestGame.Ready();
    bool? answer;

    public void Dispose() => game.Dispose();

    static Mypage Home => Player.Mypage.Data!.mypage!;

    void Answer(string button)
    {
        // Cleared before the tap, since a value left by an earlier dialog would end the wait below
        // at once.
        answer = null;
        game.Host.Seconds(0.6f);
        game.Tap(button);
        game.Until(() => answer != null);
    }

    [Fact]
    public void A_girl_is_asked_home_and_stands_in_front_next_time()
    {
        var girl = Player.Character.Characters.Last();
        HomeCharacterSettingConfirmDialog.OpenAsObservable(girl).Subscribe(yes => answer = yes);
        Answer("cancelButton");
        Assert.Equal((false, false), (answer, Home.playerHomeCharacterId == girl.id));

        HomeCharacterSettingConfirmDialog.OpenAsObservable(girl).Subscribe(yes => answer = yes);
        Answer("okButton");
        Assert.Equal((true, girl.id), (answer, Home.playerHomeCharacterId));
        // Loads the home data again, so the choice has to survive an answer from the server.
        game.Send(new Network.MypageTask());
        Assert.Equal(girl.id, Home.playerHomeCharacterId);
    }

    [Fact]
    public void A_partner_is_a_card_or_only_a_person()
    {
        var girl = Player.Character.Characters.Last();
        MyPageFavoriteSettingConfirmDialog.OpenAsObservable(new(girl)).Subscribe(yes => answer = yes);
        Answer("okButton");
        Assert.Equal((true, girl.id, true), (answer, Home.playerTrustedCharacterId, girl.favorite));
        game.Host.Seconds(0.6f);
        game.Tap("okButton");
        game.Until(() => DialogManager.FrontDialog == null);

        MyPageFavoriteSettingConfirmDialog.OpenAsObservable(new(5)).Subscribe(yes => answer = yes);
        Answer("okButton");
        // Choosing only a profile clears the card: its ID becomes 0 and profile 5 stands alone.
        Assert.Equal((0ul, 5), (Home.playerTrustedCharacterId, Home.playerTrustedCharacterProfileId));
    }
}
