/*
 * Sends the requests of the first screens to the real server, then three that change something,
 * and demands an empty error log after each batch. The answers fill the static Player models,
 * which are checked afterwards, so an answer that arrives but is read wrongly also fails.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class AgreementTests
{
    /// The requests of the first screens, answered by the real server. None may be refused or misread.
    [Fact]
    public void Game_and_server_understand_each_other()
    {
        using var game = TestGame.Ready();
        // Opened after the game is ready, so only errors from the requests below are collected.
        using var log = new LogLines(LogLevel.Error);
        game.Send(new ConstantsTask(), new DataHidingTask(), new UserTask(), new CharactersTask(), new CharacterMaterialsTask(), new CharacterProfilesTask(),
            new WarehousesCountTask(), new OrderTask(), new PolicyNoteTask(), new ItemsTask(), new MypageTask(), new MypageBannerTask(), new BroadcastsTask(),
            new ApologiesTask(), new GlobalMenuCustomGetTask(), new BuddiesTask(), new PracticeTask(), new MemorialLinkTask(), new MemorialPhotosTask(),
            new SuccessProgressTask(), new AdventuresTask(), new CompetitionTask(), new RankingsTask(), new ScarecrowsTask(), new FriendshipsTask(),
            new QuestTask(), new QuestFlagTask(), new CollectingMobilisationPreviewTask(), new MissionSheetTask(MissionSheet.Category.Beginner),
            new BestTeamGradeScoreTask(ApiTask.RequestMethod.Get), new MainMatchMigrateCheckTask(), new StairChapterSeriesTask(1), new StairChapterEventTask(),
            new StairGetUnlockedChaptersCacheTask(), new StairChapterDetailTask(1001101), new StairGameStageTask(1001101101));
        Assert.Empty(log.Lines);
        Assert.Equal(15, Player.Character.Characters.Count);
        // A card whose id was misread would find no row in the master tables.
        Assert.Equal(0, Player.Character.Characters.Count(card => card.CharacterMaster == null));

        var order = Player.Team.Data!.order!;
        // Changed on a copy, so the player's own note shows the new mode only if the answer has
        // brought it.
        var policy = Player.PolicyNote.Data!.policyNote!.Copy();
        policy.SetStealMode(PolicyNote.StealMode.Careful);
        game.Send(new OrderSaveTask(order.Characters, order.Characters[1].id), new PolicyNoteUpdateTask(policy), new UserUpdateTask(new("Aoi", "North", 1, 2)));
        Assert.Empty(log.Lines);
        Assert.Equal(PolicyNote.StealMode.Careful, Player.PolicyNote.Data.policyNote!.ToStealMode());
        // The models are read again here because the answers may have replaced the objects fetched
        // before.
        Assert.Equal((order.Characters[1].id, "Aoi", 3), (Player.Team.Data.order!.CaptainId, Player.User.Data!.user!.fullName, Player.User.Data.user.localId));
    }
}
