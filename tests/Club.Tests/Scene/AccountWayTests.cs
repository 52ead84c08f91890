/*
 * Plays the account screens from the first tap to the result: moving a school by mail or by
 * number, restoring it, and deleting it. Each test drives the game through its buttons and dialogs
 * while the fixture's server answers and mails codes, which land in a shared field. A change of
 * school counts as done only when the game has fetched its user again and the stored id agrees
 * with it. Several tests also restart the game, to prove that the new state was kept and not
 * merely held in memory.
 */
namespace Quorvin.Scene;

/// Complete ways through the account screens, with the real server.
public sealed class AccountWayTests : GameFixture
{
    /// <summary>
    /// The code from the latest mail, overwritten by each new one. It is empty until a step has
    /// made the server send a mail, so read it only after that step.
    /// </summary>
    string code = "";

    public AccountWayTests() => game.Server.Server.Mailed += mail => code = mail.Code;

    /// <summary>
    /// Fails if the stored id and the loaded user differ. After a change of school, send a UserTask
    /// before reading this, or the old user is still loaded.
    /// </summary>
    static int Me
    {
        get
        {
            Assert.Equal(AuthUtil.GetUserId(), $"{Player.User.Data!.user!.id}");
            return int.Parse(AuthUtil.GetUserId());
        }
    }

    /// <summary>
    /// The 40 steps after the scene appears give it time to settle before the first tap.
    /// </summary>
    void Open<T>(Action change) where T : SceneBase
    {
        change();
        game.Until(() => game.Shows<T>());
        game.Step(40);
    }

    /// <summary>
    /// Selects what the field already holds, so the new text replaces it. Tests rely on this when
    /// they correct a wrong entry in the same field.
    /// </summary>
    void Write(string field, string text)
    {
        game.Tap(field);
        game.Host.Key(Key.A, command: true);
        game.Host.Type(text);
    }

    void Restart()
    {
        game.Restart();
        game.Until(() => game.Shows<TitleScene>());
    }

    [Theory]
    [InlineData("deleteAccount", typeof(DeleteAccountScene))]
    [InlineData("modelChange", typeof(ModelChangeIssueScene))]
    public void Whoever_changes_their_mind_is_back_in_the_menu(string entry, Type screen)
    {
        Open<OtherScene>(() => OtherScene.ChangeScene(new()));
        Tap(entry);
        // The scene type is known only at run time, so the generic Shows can't be used. The
        // request must be over too, or Escape would come in the middle of the change.
        game.Until(() => SceneManager.I.CurrentScene?.GetType() == screen && !SceneManager.I.Requesting);
        game.Step(40);
        game.Host.Key(Key.Escape);
        game.Until(() => game.Shows<OtherScene>());
    }

    /// <summary>
    /// One school is linked to a mail address, the game switches to another, and the address and
    /// password bring the first one back together with its saved preference.
    /// </summary>
    [Fact]
    public void A_school_moves_away_and_back()
    {
        int first = Me;
        Preferences.SetString("TacticsTreeNew", "3,4");
        Open<ModelChangeIssueScene>(() => ModelChangeIssueScene.ChangeScene());
        Tap("inputButton");
        // The hyphen does not become part of the password: "pass1" is accepted below as its
        // confirmation and later as the login.
        Write("addressField", "kon@hill.jp");
        Write("passwordField", "pa-ss1");
        Write("passConfirmField", "pass2");
        Tap("submitButton");
        Answer<OkCancelDialog>();
        // Escape and the menu button both ask before leaving. Cancelling keeps the form as it was,
        // so only the confirmation has to be written again.
        game.Host.Key(Key.Escape);
        Answer<OkCancelDialog>("cancelButton");
        Tap("globalMenuButton");
        Answer<OkCancelDialog>("cancelButton");
        Write("passConfirmField", "pass1");
        Tap("submitButton");
        Answer<ModelChangeInputConfirmationDialog>();
        Answer<OkCancelDialog>();
        // Picks a code that is certain to be wrong, even if the mailed one happens to be 000000.
        Write("codeField", code == "000000" ? "000001" : "000000");
        Tap("submitButton");
        game.Until(() => game.Shows<OkCancelDialog>());
        Assert.Contains("ask for a new one", game.Host.Find("descriptionText").Get<Text>()!.Value);
        Tap("okButton");
        Write("codeField", code);
        Tap("submitButton");
        Answer<ModelChangeCompletionDialog>();

        // Becomes another school and removes the preference, so that "3,4" can later come back
        // only through the move.
        AuthUtil.SetIdentifier(game.Server.Server.FoundReadySchool());
        Preferences.DeleteKey("TacticsTreeNew");
        game.Send(new LoginTask(), new UserTask());
        Assert.NotEqual(first, Me);

        Open<ModelChangeInputScene>(() => ModelChangeInputScene.ChangeScene());
        Write("addressField", "kon@hill.jp");
        Write("passwordField", "wrong");
        Tap("submitButton");
        Answer<OkCancelDialog>();
        Write("passwordField", "pass1");
        Tap("submitButton");
        Answer<ModelChangeConfirmDialog>();
        Answer<OkCancelDialog>();
        game.Until(() => game.Shows<TitleScene>());
        Assert.Equal("3,4", Preferences.GetString("TacticsTreeNew"));
        // The restart shows that the regained school is also the one the game starts with.
        Restart();
        game.Send(new UserTask());
        Assert.Equal(first, Me);
    }

    [Fact]
    public void A_new_device_takes_a_school_over()
    {
        // The visitor plays the old device. It talks to the same server, so its confirmation code
        // arrives in the shared field as well.
        using var old = new LocalServer.Visitor(game.Server.Address).Enter();
        old.Send("PATCH", "/tutorial", new { progress = 999 });
        old.Send("POST", "/auth/email_tokens", new { email = "kon@hill.jp", password = "pass1", password_confirmation = "pass1" });
        old.Send("POST", "/auth/email_tokens/confirm", new { token = code });
        // Both the stored identifier and the cloud copy must go, or the start could still find the
        // earlier school.
        AuthUtil.DeleteIdentifierPrefs();
        new CloudSaveManager().Forget();
        Restart();
        game.Host.Seconds(10);
        Tap("startButton");

        Tap("supportMenuButton");
        Tap("changeDeviceButton");
        game.Until(() => game.Shows<ModelChangeInputScene>());
        Write("addressField", "kon@hill.jp");
        Write("passwordField", "pass1");
        Tap("submitButton");
        Answer<ModelChangeConfirmDialog>();
        Answer<OkCancelDialog>();
        game.Until(() => game.Shows<TitleScene>());
        game.Send(new UserTask());
        Assert.Equal(10000002, Me);
    }

    [Fact]
    public void A_number_and_a_password_bring_a_school_here()
    {
        using var old = new LocalServer.Visitor(game.Server.Address).Enter();
        string password = (string)old.Send("POST", "/zell/links_neo").Body["password"]!;
        int first = Me;
        // The identifier is kept for the way back. The order slot and the match result are local
        // traces of the first school that the takeover has to clear.
        string key = DeviceInfo.Instance.GetIdentifier(), slot = OrderSetScene.OrderKeyArray[0];
        PrefUtil.SetString(slot, "ours");
        Match.Context.ResultStore.AddResult(new());
        Open<ZellDataLinkScene>(() => ZellDataLinkScene.ChangeScene());
        Tap("inputSubmitButton");
        // The first two tries must be refused: 4294967296 is 2^32, one more than an unsigned
        // 32-bit number holds, and the second has the right number with a wrong password. The
        // third has both right and goes on to the check dialog.
        foreach (var (number, word) in new[] { ("4294967296", password), ($"{first + 1}", "wrong"), ($"{first + 1}", password) })
        {
            Write("userIdField", number);
            Write("passwordField", word);
            Tap("submitButton");
            if (word != password || number.Length > 8) Answer<OkCancelDialog>();
        }
        Answer<ZELLLinkCheckDialog>();
        Answer<ZELLLinkConfirmationDialog>();
        Answer<ZELLLinkCompletionDialog>();
        game.Until(() => game.Shows<TitleScene>());
        Restart();
        game.Send(new UserTask());
        Assert.Equal(first + 1, Me);
        Assert.False(Match.Context.ResultStore.IsBackupData());
        Assert.Equal("", PrefUtil.GetString(slot));

        // Logging in with the first key brings back that school and its own order setting.
        AuthUtil.SetIdentifier(key);
        game.Send(new LoginTask(), new UserTask());
        Assert.Equal((first, "ours"), (Me, PrefUtil.GetString(slot)));
    }

    [Fact]
    public void Schools_that_take_the_place_of_others_have_brought_their_key()
    {
        int first = Me;
        // The cloud copy holds the key of a ready school while the device holds a key for another
        // id. Choosing restoration must lead to the school from the cloud.
        new CloudSaveManager().Keep(game.Server.Server.FoundReadySchool());
        DeviceInfo.Instance.SetIdentifier(Convert.ToBase64String("gone:10000009"u8));
        Restart();
        game.Host.Seconds(10);
        Tap("startButton");
        Tap("startButton");
        Answer<AccountRestorationDialog>("restorationButton");
        game.Until(() => game.Shows<TitleScene>());
        game.Send(new UserTask());
        Assert.Equal(first + 1, Me);
    }

    [Fact]
    public void After_a_deletion_the_player_begins_anew()
    {
        int first = Me;
        Match.Context.ResultStore.AddResult(new());
        Match.Context.CompetitionResultStore.AddResult(new() { CompetitionId = 1 });
        // Changes sound and frame rate first, so the comparison after the deletion can show
        // whether the running game follows the reset settings.
        SettingManager.BgmValue = 0;
        SettingManager.SwitchTargetFrameRate();
        Open<DeleteAccountScene>(() => DeleteAccountScene.ChangeScene());
        Tap("checkBox");
        Tap("toInputButton");
        Write("addressField", "kon@hill.jp");
        game.Step(2);
        Tap("submitButton");
        Answer<OkCancelDialog>();
        Answer<OkCancelDialog>();
        Write("codeField", code);
        Tap("checkBox");
        Tap("submitButton");
        Answer<OkCancelDialog>();
        game.Until(() => !AuthUtil.IsRegistered());
        game.Step(60);
        Tap("completeButton");
        game.Until(() => game.Shows<TitleScene>());
        Assert.Equal("", AuthUtil.GetUserId());
        Assert.False(Match.Context.ResultStore.IsBackupData());
        Assert.Empty(Match.Context.CompetitionResultStore.GetResultWithId(1));
        // Compares the settings with what is really in use, not with fixed default values.
        Assert.Equal((SettingManager.BgmValue, SettingManager.TargetFrameRate), (AudioManager.I.BgmVolume, game.Host.World.FrameRate));
        Restart();
        Assert.False(AuthUtil.IsRegistered());

        // Registering again must give a new id, and that id must survive another restart.
        game.Send(new RegisterTask());
        game.Send(new UserTask());
        int next = Me;
        Assert.NotEqual(first, next);
        Restart();
        Assert.True(AuthUtil.IsRegistered());
        game.Send(new UserTask());
        Assert.Equal(next, Me);
    }

    /// <param name="halfErased">The settings had already been deleted when the program ended.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_deletion_that_was_cut_off_is_finished_at_the_next_start(bool halfErased)
    {
        // Sends the deletion without its screens, so the server has finished while the game has
        // not yet cleaned up after itself.
        game.Send(new DeleteAccountTokenIssuanceTask("kon@hill.jp"));
        game.Send(new DeleteAccountTask(code));
        if (halfErased) PrefUtil.DeleteAll();
        // Listens from before the restart, so an error logged while the deletion is being finished
        // would fail the test.
        using var log = new LogLines(LogLevel.Error);
        Restart();
        game.Host.Seconds(10);
        Tap("startButton");
        Tap("startButton");
        Answer<OkCancelDialog>();
        game.Until(() => !AuthUtil.IsRegistered());
        game.Until(() => game.Shows<TitleScene>());
        Assert.Empty(log.Lines);
        Restart();
        Assert.False(AuthUtil.IsRegistered());
    }
}
