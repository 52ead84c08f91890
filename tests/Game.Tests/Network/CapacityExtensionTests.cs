/*
 * Drives the dialog for buying more card capacity from opening to the dialog that follows it,
 * against a server that answers with capacity 105. The constructor puts the rules in shared state:
 * 5 places for 50 stars, up to 110. Confirm then plays one purchase, and the tests compare the
 * resulting dialog, the callback count and the requests.
 */
using Quorvin.Scene;

namespace Quorvin.Network;

public sealed class CapacityExtensionTests : IDisposable
{
    readonly ScreenGame game = new();
    readonly FakeServer server = new(_ => FakeServer.Json("""{"user":{"characterCapacity":105,"freeStar":0}}"""));
    int extended;

    public CapacityExtensionTests()
    {
        SharedConstants.I = new() { user = new() { characterCapacity = new() { max = 110, increasedByUpgraded = 5, starRequired = 50 } } };
        OAuth2MacToken.Instance.ExpireAt = long.MaxValue;
    }

    public void Dispose() => game.Dispose();

    /// The dialog that is open after the player has confirmed.
    string Confirm(int capacity, int stars = 50)
    {
        Player.User.Set(new() { user = new() { characterCapacity = 100, purchasedStar = stars } });
        CapacityExtensionConfirmDialog.Open(() => extended++);
        // Changed only after opening, so the dialog opens at 100 and the limit of 110 is met at
        // the tap.
        Player.User.Data!.user!.characterCapacity = capacity;
        game.Host.Seconds(0.6f);
        game.Host.Tap("confirmButton");
        game.Host.Seconds(0.6f);
        return DialogManager.FrontDialog?.GetType().Name ?? "";
    }

    [Fact]
    public void Stars_buy_room_for_more_cards()
    {
        // Tuple items are evaluated left to right, so extended is read after Confirm has run.
        Assert.Equal(("CapacityExtensionResultDialog", 1), (Confirm(100), extended));
        Assert.Equal(105, Player.User.Data!.user!.characterCapacity);
    }

    [Fact]
    public void Nothing_is_paid_when_there_is_no_more_room()
    {
        Assert.Equal(("CapacityExtensionCancelledDialog", 0), (Confirm(110), extended));
        Assert.Empty(server.Requests);
    }

    [Fact]
    public void Who_has_too_few_stars_is_offered_some()
    {
        // One star short of the 50 required.
        Assert.Throws<InvalidOperationException>(() => Confirm(100, 49));
        Assert.NotNull(game.Host.Find("purchaseStarButton"));
    }
}
