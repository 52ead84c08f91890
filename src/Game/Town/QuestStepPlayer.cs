using System.Collections;
using Quorvin.Card;
using Quorvin.Dirarorev.Data;
using Quorvin.Model.Master;
using Quorvin.WanderingSpace;
using static Quorvin.Dirarorev.CommonDef;
using static Quorvin.Model.Master.QuestStep;

namespace Quorvin.TownMap;

/// Leads the player through a step of an errand, from the tap on a girl to her thanks.
/// <param name="panel">Asks for a confirmation if the step costs something.</param>
/// <param name="begin">Runs at the start. From then on input is blocked.</param>
public sealed class QuestStepPlayer(QuestDetailView panel, Action begin)
{
    const string Music = "bgm_043";

    /// The time of day when the step began. The last step of an errand may change it.
    readonly BackgroundTimeSlot sky = CardPlace.InTown;

    CueText? thanks;

    /// Completes in any case. The caller updates the place afterwards.
    public IEnumerator Play(QuestStep step)
    {
        if (!step.TimeFixed && !step.worldTimeControl)
        {
            yield return OkCancelDialog.Ask(new()
            {
                title = Localize.I.Get("SpotDetailTimeoutTitle"), description = Localize.I.Get("SpotDetailTimeoutDescription"), cancelButton = null,
            });
            yield break;
        }
        AudioManager.I.PlayBgm(Music, isLoop: true, fade: false);
        bool goesOn = true;
        if (step.IsAgreedOnFirst) yield return Ask(step, agreed => goesOn = agreed);
        if (!goesOn) yield break;

        begin();
        (goesOn, thanks) = (false, null);
        yield return PlayEvent(step, () => goesOn = true);
        if (goesOn && step is { Detail.beforeEvent: false, requireAct: > 0 }) yield return Ask(step, agreed => goesOn = agreed);
        if (!goesOn) yield break;

        goesOn = false;
        yield return QuestOracle.DoStep(step, () => goesOn = true);
        if (!goesOn) yield break;
        if (step.HasReward) yield return QuestRewardDialog.Ask(new(step, sky, thanks));
        QuestOracle.ShowConditionBonusResult(step);
    }

    Wait Ask(QuestStep step, Action<bool> then) => Wait.For(done => panel.Show(step, agreed =>
    {
        then(agreed);
        done();
    }));

    IEnumerator PlayEvent(QuestStep step, Action finished)
    {
        var town = SceneManager.I.CurrentScene;
        switch (step.EventType)
        {
            case QuestEventType.Skit:
                yield return SkitDialog.Ask(new(step.questEventId)
                {
                    QuestId = step.questId, SpotName = step.SpotData?.Title ?? "", TimePeriod = CharacterAllocator.CurrentTimePeriod,
                    Outfit = WanderingSdCharacter.OutfitOf(step), Sky = sky,
                }, end => { if (end != null) finished(); });
                break;
            case QuestEventType.Dirarorev when Master.Episode.Get(step.questEventId) is { } episode:
                DirarorevMainScene.ChangeScene(new DirarorevParameter { File = episode.scriptName, EnableSkipAll = true, FinishCallback = finished },
                    SceneOption.Additive);
                break;
            case QuestEventType.MiniGame:
                MiniGameScene.ChangeScene(new()
                {
                    GameId = step.questEventId, CharacterProfileId = step.keyCharacterProfileId, AfterGameCallBack = score =>
                    {
                        thanks = ThanksFor(score, step.keyCharacterProfileId);
                        finished();
                    },
                }, SceneOption.Additive);
                break;
            case QuestEventType.Dirarorev:
                Log.Error($"The errand {step.questId} goes on without its episode {step.questEventId}");
                finished();
                break;
        }
        yield return WaitFor(town);
    }

    /// After the batting center, the girl comments on the score.
    static CueText? ThanksFor(int score, int girl)
    {
        bool won = BattingCenterView.IsWon(score);
        string key = $"Batting{(won ? "Won" : "Lost")}Thanks{girl}";
        var mood = won && AudioManager.I.ProfileLine(girl, AudioManager.ThanksVoice) is { } usual ? usual.Mood : Mood.Serious;
        return Localize.I.HasKey(key) ? new(Localize.I.Get(key), mood) : null;
    }

    // The scene ends before its screen has closed.
    static IEnumerator WaitFor(SceneBase? town)
    {
        while (SceneManager.I.Requesting) yield return null;
        while (SceneManager.I.CurrentScene != town) yield return null;
        while (SceneManager.I.Requesting) yield return null;
    }
}
