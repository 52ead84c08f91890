namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Position = Quorvin.Model.Position;

/// Shows from close by what decides a play: a slide and a tag, or a catch far out. Meanwhile the field waits.
sealed class SecondCamera
{
    const string Folder = "Match/Duel/Balls/";
    const float Reading = 0.7f; // seconds, of what has come of it

    readonly Sequence sequence;
    readonly BallisticAnimation scene;

    SecondCamera(Sequence sequence, string name, BallisticAnimation.Argument people, float begins, float ends)
    {
        (this.sequence, Begins, Ends) = (sequence, begins, ends);
        scene = Layouts.Get(Folder + name).Copy<BallisticAnimation>(sequence.CutInParent);
        scene.Set(people);
    }

    /// What it shows of the play on the field, as shares of the wait for that.
    public float Begins { get; }
    public float Ends { get; }

    /// Null when the field shows it well enough, or there is no time. Make it with the pitch, so that workers draw it meanwhile.
    public static SecondCamera? For(IUsableAtBat atBat, Sequence sequence)
    {
        if (Sequence.IsHurried || Sequence.IsTutorial || sequence.DramaViewEnable || sequence.OperatePickOffThrow) return null;
        if (atBat.IsStealBase()) return new(sequence, "Steal", PeopleOfSteal(atBat), 0, 0);
        if (FieldEye.StaysAway || !atBat.IsBat() || atBat.GetDefensePlayerForDirection() is not { } fielder) return null;
        return atBat.IsPlayAtHome() ? Of("AtHome", Story.BallArrives, Story.ThrowArrives)
            : atBat.IsSacrificefly() ? Of("HomeThrow", Story.BallIsThrown, Story.LateThrowArrives)
            : Speed.Shortens || !atBat.IsCaughtBattingOut() || atBat.Ballistic?.Area != Ballistic.AreaEnum.Outfield ? null
            : Context.Displays.Figures?.PlaceOf(fielder).IsBackToWall == true ? Of("AtFence", Catches, Story.BallArrives)
            : atBat.IsFinePlay() ? Of(BallisticAnimationController.PickAnimation(atBat)[0], Catches, Story.BallArrives)
            : null;

        SecondCamera Of(string name, float begins, float ends) => new(sequence, name, AtBatDramaController.PeopleOf(atBat, fielder), begins, ends);
    }

    const float Catches = Story.BallArrives / 2;

    static BallisticAnimation.Argument PeopleOfSteal(IUsableAtBat atBat)
    {
        var match = Context.LogicCore.Simulator!;
        var tagger = match.DefenceTeam().order.PositionAt((int)(atBat.IsStealBaseThird() ? Position.Index.Third : Position.Index.ShortStop));
        ulong id = atBat.IsStealBaseThird() ? atBat.StealBaseThirdRunnerId() : atBat.StealBaseSecondRunnerId();
        var runner = match.OffenceTeam().order.characters.Find(member => member.id == id);
        return new(atBat.IsSuccessStealBase(), atBat.IsPlayerTurn, null, null, null, atBat.Pitcher)
        {
            Catcher = tagger == null ? null : new(tagger, atBat.IsPlayerTurn), Homecomers = runner == null ? [] : [new(runner, !atBat.IsPlayerTurn)],
        };
    }

    public IEnumerator Play()
    {
        using (sequence.Lock())
        {
            var playing = sequence.Run(scene.PlayAsync(showResult: false));
            while (!playing.Done && !scene.OnResultTiming) yield return null;
            yield return Wait.Seconds(Reading);
            sequence.Moment?.PassTo(Ends);
            scene.Object.Active = false;
            yield return null; // what the field does now has been heard
        }
        Drop();
    }

    /// Also when it was never seen.
    public void Drop()
    {
        if (scene.Alive()) scene.Object.Destroy();
    }
}
