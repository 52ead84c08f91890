using Quorvin.Dialog;
using Quorvin.GUI;
using Quorvin.Scene;
using Quorvin.Scene.Participation;

namespace Quorvin;

/// A girl goes to another school, and comes back.
public sealed class AwayPracticeTests : IDisposable
{
    readonly TestGame game = TestGame.Ready(whole: true);

    public void Dispose() => game.Dispose();

    void Enter()
    {
        ParticipationScene.ChangeScene();
        game.Step();
        game.Until(() => game.Shows<ParticipationScene>());
        game.Host.Seconds(0.6f);
    }

    void Tap(string name)
    {
        game.Tap(name);
        game.Host.Seconds(0.6f);
    }

    int shot;
    void Picture() => game.Host.SavePicture($"/work/tmp/practice/s{shot++}{Localize.I.Language[0]}.png");

    [Theory]
    [InlineData("English")]
    [InlineData("Japanese")]
    public void Look(string language)
    {
        Localize.I.SetLanguage(language);
        game.Become("sisters", new { friends = new[] { 921, 1001 } });
        Enter();
        game.Host.Seconds(2);
        Picture();
        while (game.Shows<TutorialCommentaryDialog>()) Tap("nextbutton");
        game.Host.Seconds(1);
        Picture();
        Tap("sisterTab");
        Picture();
        Tap("normalTab");
        Tap("selectButton");
        game.Host.Seconds(2);
        if (game.Shows<OkCancelDialog>()) { Picture(); Tap("okButton"); game.Host.Seconds(2); }
        Picture();
        var cell = game.Host.Find("members").AllInChildren<CharacterListItemRectangular>().First(cell => cell is { Model: not null, IsLock: false });
        cell.Object.Name = "free";
        Tap("free");
        game.Host.Seconds(1);
        Picture();
        Tap("dispatchButton");
        Picture();
        Tap("okButton");
        Picture();
        Tap("okButton");
        game.Until(() => game.Shows<MyPageScene>());
        Enter();
        Picture();
        game.Pass(TimeSpan.FromHours(8));
        game.Host.Seconds(1);
        Picture();
        game.Host.Seconds(3);
        Picture();
        if (Player.Participation.SkillLearnable)
        {
            Tap("nextButton");
            Picture();
            game.Host.Seconds(2);
            Picture();
        }
        Tap("finishButton");
        game.Host.Seconds(2);
        Picture();
    }

    [Theory]
    [InlineData("English")]
    [InlineData("Japanese")]
    public void Skill(string language)
    {
        shot = 20;
        Localize.I.SetLanguage(language);
        Scene.TutorialData.SetTipsDisplayed(Tutorial.TutorialTipsType.Participation, true);
        var girl = Player.Character.Characters[0];
        long now = TimeManager.ClientTimeStamp;
        game.Become("sisters", new { friends = new[] { 921, 1001 }, away = new { girl = girl.id, school = 921, returnAt = now - 5, skill = 10011, souvenirs = new[] { new { giftableType = "Item::GachaTicket", giftableId = 1, quantity = 1 } } } });
        game.Send(new Network.PracticeTask());
        Enter();
        game.Host.Seconds(2.5f);
        Picture();
        Tap("nextButton");
        Picture();
        game.Host.Seconds(2);
        Picture();
        Tap("finishButton");
        Picture();
        game.Host.Seconds(3);
        Picture();
        Tap("okButton");
        game.Host.Seconds(1);
        Picture();
    }
}
