/*
 * Walks through home, missions, a reward, growth missions, gifts and trophies, and saves a picture
 * of each for a person to look at. The server's trophies and presents are set first, so those
 * screens have something to show.
 */
using Quorvin.Scene;
using Quorvin.Scene.CampaignMission;

namespace Quorvin;

public sealed class ScratchTests
{
    [Fact]
    public void Pictures()
    {
        using var game = TestGame.Ready();
        game.Become("trophies", new { ids = new[] { 1, 2, 3, 4, 5, 6, 7, 9, 11, 12 } });
        // Fourteen gifts, ids 50 to 63, cycle through star, ticket and character by i % 3; i = 5
        // gives character 1010021. Only i = 3, a star, has the birthday letter.
        game.Become("presents", new { waiting = Enumerable.Range(0, 14).Select(i => new { id = 50 + i, giftableType = i % 3 == 0 ? "PointResource::Star" : i % 3 == 1 ? "Item::GachaTicket" : "Character", giftableId = i % 3 == 2 ? 1010021 : 1, quantity = 1 + i % 3 * 0, letter = i == 3 ? "birthday" : "missions", person = 14, createdAt = 1000 + i, expireAt = 4000000000L }) });
        game.Host.SavePicture("/tmp/r-home.png");
        CampaignMissionScene.ChangeScene();
        game.Until(() => game.Shows<CampaignMissionScene>());
        // The extra second lets the screen settle before its picture is taken.
        game.Host.Seconds(1);
        game.Host.SavePicture("/tmp/r-mission.png");
        game.Tap("receiveAllButton");
        game.Host.Seconds(4);
        game.Host.SavePicture("/tmp/r-reward.png");
        GrowthMissionScene.ChangeScene();
        game.Until(() => game.Shows<GrowthMissionScene>());
        game.Host.Seconds(1);
        game.Host.SavePicture("/tmp/r-growth.png");
        GiftScene.ChangeScene();
        game.Until(() => game.Shows<GiftScene>());
        game.Host.Seconds(1);
        game.Host.SavePicture("/tmp/r-gift.png");
        TrophyScene.ChangeScene();
        game.Until(() => game.Shows<TrophyScene>());
        game.Host.Seconds(1);
        game.Host.SavePicture("/tmp/r-trophy.png");
    }
}
