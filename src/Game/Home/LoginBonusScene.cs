/*
 * Queues the special bonuses, waits for the intro, then shows the daily sheet with a speaking girl
 * or, if there is none, the first card. A watch on the view in front opens the next card whenever
 * that view finishes. Once the queue is empty, the scene returns to the previous one. The person
 * chosen together with the voice is kept in a field, because the later cards need it too.
 */
using Quorvin.Characters;
using Quorvin.PlayProfileVoice;

namespace Quorvin.Scene;

/// Shows the day's login stamps over the home screen: the daily sheet, then the card for returning players.
[SceneManifest("LoginBonus", LoadingScreenType = LoadingScreen.ScreenType.None)]
public sealed class LoginBonusScene : SceneBase<LoginBonusScene, LoginBonus>
{
    const float Intro = 0.8f;

    readonly Queue<SpecialLoginBonus> waiting = [];
    SpecialLoginBonusView? card;
    string person = "";

    [Layout] readonly NomalLoginBonusView nomalView = null!;
    [Layout] readonly LiveFigure girl = null!;
    [Layout] readonly Text girlName = null!;
    [Layout] readonly CharacterVoiceText voiceText = null!;
    [Layout] readonly SceneObject specialCard = null!, specialCards = null!;

    protected override void OnCreated() => nomalView.Object.Active = false;

    protected override void OnFrame() => girl.MouthOpen = voiceText.Mood != null && Mouth.Open;

    protected override void SceneStart(LoginBonus? loginBonus)
    {
        // Without any stamps, the screen has to close by itself.
        if (loginBonus is not { HasBonuses: true })
        {
            SceneManager.I.ChangePrevious();
            return;
        }
        // The monthly bonus is left out of the queue, so it gets no card of its own.
        foreach (var other in loginBonus.specialLoginBonuses.Where(other => other != loginBonus.Monthly)) waiting.Enqueue(other);
        After(Intro, () =>
        {
            bool isFirst = loginBonus.totalLoginBonus is { loginDaysCount: 2 };      // the first evening has no stamps
            var (profile, voice) = LoginBonusVoice.PlayVoiceAtLoginBonus(isFirst);
            person = PersonIds.Of(profile);
            if (loginBonus.HasNomalLoginBonus)
            {
                nomalView.Object.Active = true;
                girlName.Value = Master.CharacterProfile.Get(profile)?.FullName ?? "";
                if (isFirst) voiceText.Show(new(Localize.I.Get("LoginBonusIntroduction"), Mood.Happy));
                else voiceText.ContainsAndShowProfileVoiceText(profile, voice);
                // The text must be set before this, because the girl's expression follows the mood
                // of the words.
                var shot = (girl.Shot with { Person = person }).Saying(voiceText.Mood);
                girl.Shot = shot with { Pose = Match.Bearing.Talking(Model.Master.Character.GetOneCharacterByProfileId(profile)?.Element, shot.Expression) };
                nomalView.Initialize(loginBonus);
            }
            else ShowNextCard();
            // Until a card exists, the daily sheet is watched. With a sheet and two cards, the
            // sheet's end opens the first card, its end opens the second, and the end of that one
            // finds the queue empty and closes the scene.
            Watch(() => card?.IsFinished ?? nomalView.IsFinished, finished =>
            {
                if (finished) ShowNextCard();
            });
        });
    }

    /// Opens on top of the previous card.
    void ShowNextCard()
    {
        if (!waiting.TryDequeue(out var bonus))
        {
            SceneManager.I.ChangePrevious();
            return;
        }
        card = specialCard.Copy<SpecialLoginBonusView>(specialCards);
        card.Init(bonus, person);
    }

    /// The back key does nothing; a tap leads on.
    public override void SceneBackKeyDelegate() { }
}
