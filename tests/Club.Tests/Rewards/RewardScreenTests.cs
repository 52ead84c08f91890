/*
 * Follows rewards from the server to what the player sees: flying gems, marks on new sheets, the
 * reward dialog and the present box. Enter opens a scene by its path and waits until it stands.
 * Most tests first put the server into a state with Become, then tap through the dialogs in the
 * order in which they must come. A dialog that is missing or comes too early makes the next wait
 * or tap fail, so that order is itself part of what is checked.
 */
using System.Numerics;
using System.Text.Json;
using Quorvin.GUI.GrowthMission;
using Quorvin.Model;
using Quorvin.Scene;
using Quorvin.Scene.CampaignMission;

namespace Quorvin;

/// Rewards reach the player, from missions and from the present box.
public sealed class RewardScreenTests
{
    static int Gems => Player.User.User!.Star;

    /// <summary>
    /// T has to be the scene that the path leads to, since the wait is for that type.
    /// </summary>
    static void Enter<T>(TestGame game, string place) where T : SceneBase
    {
        SceneUtility.ChangeSceneByPath(place);
        game.Until(() => game.Shows<T>());
        game.Host.Seconds(1);
    }

    [Fact]
    public void Gems_of_a_mission_are_counted_when_they_have_flown_there()
    {
        using var game = TestGame.Ready();
        // Kept from before, because the counter has to show this old number for a while after the
        // gems have been credited.
        int gems = Gems;
        Enter<CampaignMissionScene>(game, "mission");
        var counter = game.Find("gems").Find("amount")!.Get<Text>()!;
        game.Tap("receiveButton");
        game.Until(() => game.Shows<MissionRewardDialog>());
        game.Host.Seconds(2);
        Assert.True(Gems > gems);
        // The player already owns the gems here, but the counter must not give them away before
        // they have flown.
        Assert.Equal($"{gems}", counter.Value);
        game.Tap("okButton");
        game.Until(() => DialogManager.FrontDialog == null);
        // Still the old number right after the dialog has closed; the two seconds below are for
        // the flight.
        Assert.Equal($"{gems}", counter.Value);
        game.Host.Seconds(2);
        Assert.Equal($"{Gems}", counter.Value);
        Assert.False(game.Find("receiveAllButton").Get<Button>()!.Interactable);
    }

    [Fact]
    public void A_new_sheet_calls_until_it_has_been_looked_at()
    {
        using var game = TestGame.Ready();
        // Looks again on each call and returns the first tab whose mark is visible, or null when
        // none is left.
        SceneObject? Calling() => game.Roots.SelectMany(root => root.AllInChildren<CampaignMissionCampaignSelectSideBarItem>()).Select(tab => tab.Object)
            .FirstOrDefault(tab => tab.Find("untouched") is { Active: true });

        Enter<CampaignMissionScene>(game, "mission");
        Assert.NotNull(Calling());
        // Each round opens the first marked tab and checks that it isn't the first one any more,
        // so the loop can't stay on one tab.
        for (int i = 0; Calling() is { } tab; i++)
        {
            // The tabs get a different name in each round, because Tap finds its target by name.
            game.Tap(tab.Name = $"new{i}");
            game.Host.Seconds(1);
            Assert.NotSame(tab, Calling());
        }
        Enter<MyPageScene>(game, "home");
        Enter<CampaignMissionScene>(game, "mission");
        // The marks must stay away when the scene is entered anew, not only while it is open.
        Assert.Null(Calling());
    }

    [Fact]
    public void A_mission_leads_straight_to_where_it_is_done()
    {
        using var game = TestGame.Ready();
        Enter<CampaignMissionScene>(game, "mission");
        game.Tap("goToButton");
        game.Until(() => game.Shows<OrivelleStairTopScene>());
    }

    [Fact]
    public void However_much_is_received_all_of_it_is_seen()
    {
        using var game = TestGame.Ready();
        foreach (int amount in (int[])[1, 3, 8, 12])
        {
            // Takes a different crystal for each reward, so that every one of them gets its own
            // icon.
            MissionRewardDialog.Open(Master.ItemAwakeningMaterial.ObjectList.Take(amount)
                .Select(crystal => new GiftableReward("Item::AwakeningMaterial", crystal.id, 1)));
            game.Host.Seconds(2);
            var (room, place) = (game.Find("rewards").Rect, game.Find("rewards").Find("place")!);
            Assert.Equal(amount, place.Children.Count);
            foreach (var icon in place.Children.Select(icon => icon.Rect))
            {
                // An icon fits if its middle is no further from the room's middle than half of the
                // space it leaves free. In a room 400 wide, an icon of 100 at scale 0.5 may be off
                // by (400 - 50) / 2 = 175.
                var (off, most) = (Vector2.Abs(icon.Middle - room.Middle), (room.Size - icon.Size * place.Rect.Scale) / 2);
                // Half a unit is allowed for rounding.
                Assert.True(off.X <= most.X + 0.5f && off.Y <= most.Y + 0.5f, $"{amount}: {off} of {most}");
            }
            game.Tap("okButton");
            game.Until(() => DialogManager.FrontDialog == null);
        }
    }

    [Fact]
    public void Only_of_a_thing_that_is_new_the_player_hears_what_it_is_for()
    {
        using var game = TestGame.Ready();
        var budget = new GiftableReward("PointResource::ClubBudget", 0, 100);
        var ticket = new GiftableReward("Item::Medal", 8, 5);
        // Five tickets are received, so holding up to five means that there were none before; with
        // six, one was there already.
        foreach (var (held, told) in ((int, bool)[])[(0, true), (5, true), (6, false)])
        {
            Player.Item.AddOrUpdateItem(new() { ItemType = ItemType.Medal, ItemId = ticket.giftableId, Amount = held });
            string use = ItemDescription.UseOf(ticket.giftableType, ticket.giftableId);
            // The budget comes first in the list but adds no words of its own.
            Assert.Equal(told ? use : "", ItemDescription.UseOfNew([budget, ticket]));
        }
    }

    [Fact]
    public void The_box_is_emptied_at_once_and_shows_what_was_received()
    {
        using var game = TestGame.Ready();
        // Twelve presents need a second page. The odd ones are item 901, the even ones trophies,
        // and the last two carry another letter than the first ten.
        game.Become("presents",
            new { waiting = Enumerable.Range(1, 12)
                .Select(id => new { id = 100 + id, giftableType = id % 2 == 0 ? "Trophy" : "Item::RecoverItem", giftableId = id % 2 == 0 ? id : 901,
                    quantity = 1, letter = id > 10 ? "relievers" : "missions", createdAt = id, expireAt = 4_000_000_000 }) });
        Enter<GiftScene>(game, "gift");
        Assert.Equal("1/2", game.Find("pageCountText").Get<Text>()!.Value);
        Assert.Contains("12", game.Host.World.Scenes.Find<GiftViewUnreceived>()!.Object.Find("balloon")!.InChildren<Text>()!.Value);
        game.Tap("receiveAllButton");
        game.Until(() => game.Shows<MissionRewardDialog>());
        game.Host.Seconds(2);
        Assert.Equal(2, DialogManager.FrontDialog!.Object.Find("words")!.Get<Text>()!.Value.Split('\n').Length);       // both letters, each of them once
        game.Tap("okButton");
        game.Host.Seconds(1);
        Assert.True(game.Find("notReceivableText").ActiveInTree);
        game.Tap("gemsTab");
        game.Host.Seconds(0.6f);
        Assert.True(game.Find("notReceivableText").ActiveInTree);
        game.Tap("historyButton");
        // The history is loaded only now, and all twelve presents have to be in it.
        game.Until(() => Player.GiftReceived.Data?.gifts.Count == 12);
        BackActionManager.I.BackAction();
        game.Host.Seconds(1);
        Assert.True(game.Shows<GiftScene>() && game.Find("notReceivableText").ActiveInTree);       // the same tab is still selected
    }

    [Fact]
    public void A_growth_sheet_is_collected_in_two_presses_and_the_next_one_comes()
    {
        using var game = TestGame.Ready();
        int[] missions = [.. Master.Mission.GetBySheetId(501).Select(mission => mission.id)];
        // Ten stages from 1001101101 to 1001101110, and the first of the next group.
        game.Become("stair", new { stages = Enumerable.Range(1, 10).Select(i => $"10011011{i:D2}").Append("1001101201")
            .ToDictionary(id => id, _ => new { cleared = true, wins = 1, starts = 1 }) });
        // All but the first three missions of the sheet count as collected already, so one press
        // takes the rest and a second one closes the dialog.
        game.Become("missions",
            new { totals = new Dictionary<string, int> { ["SaveOrder"] = 1, ["MatchWin"] = 10, ["StoryRead"] = 1, ["Levelup"] = 1, ["Gacha"] = 1, ["Hit"] =
                10 }, sheets = new Dictionary<int, object> { [501] = new { rungs = missions.Skip(3).ToDictionary(id => id, _ => 99) } } });
        game.Become($"card/{Player.Character.Characters[0].id:D10}", new { level = 25 });
        Enter<GrowthMissionScene>(game, "growthmission");
        var tabs = game.Host.World.Scenes.Find<GrowthMissionScene>()!.Object.AllInChildren<GrowthMissionSheetButton>(inactive: false);
        game.Host.World.Pointer.Tap(tabs[1].Object);
        game.Host.Seconds(1);
        // The second sheet is still closed, so tapping it brings only a passing note.
        Assert.Equal(Localize.I.Get("GrowthSheetAhead"), game.Host.World.Scenes.Find<PassingNote>()?.Object.InChildren<Text>()?.Value);
        game.Host.World.Pointer.Tap(tabs[0].Object);
        game.Host.Seconds(1);
        game.Tap("receiveButton");      // the last three missions, and with them the sheet
        game.Until(() => game.Shows<MissionRewardDialog>());
        game.Host.Seconds(2);
        game.Tap("okButton");
        game.Host.Seconds(1);
        game.Until(() => game.Shows<TutorialCommentaryDialog>());
        // The commentary names the first mission of sheet 502, so the next sheet has come up
        // without being chosen.
        Assert.Equal(Master.Mission.GetBySheetId(502)[0].title, game.Find("titleText").Get<Text>()!.Value);
    }

    [Fact]
    public void Photos_are_unwrapped_and_then_new_girls_ask_to_be_met()
    {
        using var game = TestGame.Ready();
        // Two cards the player doesn't own and for which there is a first meeting; without such an
        // episode nobody would ask.
        int[] strangers =
            [.. Master.Character.Where(card => card.firstTimeEncounterEpisodeId != 0
                && !Player.Character.Characters.Exists(girl => girl.characterId == card.id)).Take(2).Select(card => card.id)];
        object Present(int id, string type, int thing, int quantity = 1) =>
            new { id, giftableType = type, giftableId = thing, quantity, letter = "welcome", createdAt = id, expireAt = 4_000_000_000 };
        game.Become("user", new { characterCapacity = 60 });
        // A box of six photos, two girls who are new and one the player already has.
        game.Become("presents",
            new { occasions = new[] { "welcome" },
                waiting = new[] { Present(90, "MemorialPhoto::LootBox", Master.MemorialPhotoLootBox.ObjectList[0].id, 6),
                    Present(91, "Character", strangers[0]), Present(92, "Character", strangers[1]),
                    Present(93, "Character", Player.Character.Characters[0].characterId) } });
        Enter<GiftScene>(game, "gift");
        game.Tap("receiveAllButton");
        game.Until(() => game.Shows<LootBoxConversionDialog>());
        game.Host.Seconds(2);
        game.Tap("okButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        game.Host.Seconds(1);
        // Declining the meeting must still lead on to the rewards.
        game.Tap("cancelButton");
        game.Until(() => game.Shows<MissionRewardDialog>());
        game.Host.Seconds(2);
        // Four presents leave three icons, because the photos have had their own dialog before.
        Assert.Equal(3, game.Find("rewards").Find("place")!.Children.Count);
    }

    [Fact]
    public void A_national_champion_can_see_her_road_again()
    {
        using var game = TestGame.Ready();
        int[] nine = [.. Player.Character.Characters.Take(9).Select(girl => girl.characterId)];
        // Created only for its effect, so the object isn't kept. Paths that start with /trophies
        // get an empty list and the champion's mark, and every other request gets the history.
        _ = new FakeServer(request =>
            FakeServer.Json(request.Path.StartsWith("/trophies") ? """{"trophies":[],"championFlagHolder":true}""" : JsonSerializer.Serialize(new
        {
            gloriousHistory = new
            {
                competitionId = 1, schoolName = "潮風", localId = 1, enteredAt = 1_790_000_000, homeMatchCount = 8, homeMatchWinCount = 7,
                homeMatchLoseCount = 1, localUserNum = 64, allUserNum = 2048, startingMemberCharacterIds = nine,
                lastNationalWonMatch = new { matchAt = 1_792_000_000, opponentUser = new { schoolName = "曙ノ宮", localId = 2 } },
            },
        })));
        SceneUtility.ChangeSceneByPath("trophy");
        // Waits for the button as well, because the scene can stand before the answer has arrived.
        game.Until(() => game.Shows<TrophyScene>() && game.Find("trophySwitchButton").ActiveInTree);
        game.Host.Seconds(1);
        // Remembered so that the end can show that the same music has come back.
        string music = AudioManager.I.CurrentBgmName;
        game.Tap("gloriousHistoryButton");
        game.Host.Seconds(2);
        Assert.Equal("bgm_068", AudioManager.I.CurrentBgmName);
        // The third press leaves the last page, which closes the history and ends its music.
        for (int page = 0; page < 3; page++)
        {
            game.Tap("nextButton");
            game.Host.Seconds(1);
        }
        Assert.Equal((music, false), (AudioManager.I.CurrentBgmName, game.Find("gloriousHistoryPresenter").Active));
        BackActionManager.I.BackAction();
        game.Until(() => SceneManager.I.CurrentScene is ClubRoomScene);
    }
}
