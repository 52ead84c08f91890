using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Dirarorev;
using Quorvin.Card;

namespace Quorvin.Scene;

/// Ten balls from a machine. First-time players get one more to warm up. The score is the number of home runs; three of them beat the game.
public sealed class BattingCenterView : MiniGameViewBase
{
    const int Balls = 10, ToWin = 3, RightHand = 0;
    const string Stance = "behind-bat";
    const float PoseSeconds = 0.05f, Captioned = 1, Windup = 0.9f, BackToStand = 0.5f, Flight = 0.9f, Impact = 0.2f, Jolt = 0.3f;
    const float StillMeant = 0.4f; // a swing this soon after a ball has passed counts as a late one for that ball
    const float ScaleSeconds = 0.2f, ScaleEnd = 118; // from the best moment to either end of the scale

    static readonly Vector2 Sign = new(-45, 340);
    static readonly string[] SwingPoses = ["behind-swing-1", "behind-swing-2", "behind-swing-3"];

    [Layout] readonly BattingUiController uiController = null!;
    [Layout] readonly BallController ballController = null!;
    [Layout] readonly SmallFigure batter = null!, resultCharacter = null!;
    [Layout] readonly Text caption = null!, remainBallCount = null!, homeRunsSoFar = null!, ballSpeed = null!, flyDistance = null!,
        bestFlyDistance = null!, homeRunCount = null!, verdict = null!;
    [Layout] readonly Rect flash = null!, moment = null!;
    [Layout] readonly SceneObject speedPlate = null!, distancePlate = null!, lamp = null!, newBest = null!, hitBall = null!,
        cheers = null!, timing = null!, aim = null!,
        practice = null!, finishPart = null!;
    [Layout] readonly SceneObject[] remaining = null!;
    [Layout] readonly SimpleBGController room = null!;
    [Layout] readonly Button finishButton = null!, againButton = null!, backButton = null!;

    BattingResult? result;
    string missed = ""; // the reason for a miss
    bool standBy, hasSwung, awaitsSwing, isHasty, isLetBy, isWarm;
    float best;
    int left, homeRuns, calls;
    int? score; // of the previous round

    protected override void OnCreated()
    {
        room.SetTimeSlot(CardPlace.InTown);
        uiController.OnPreparation = () => standBy = true;
        uiController.OnSwing = Swing;
        finishButton.OnOneClick(Leave);
        againButton.OnOneClick(() => Run(Play()));
        backButton.OnOneClick(Leave);
        speedPlate.Active = distancePlate.Active = practice.Active = finishPart.Active = false;
        Clear();
    }

    void Clear()
    {
        foreach (var part in new[] { caption.Object, hitBall, cheers, lamp, timing, flash.Object }) part.Active = false;
    }

    public static bool IsWon(int score) => score >= ToWin;

    /// The hits so far count as her score, unless she has finished a round before. Before the first ball, she can leave and come back later.
    public override void Leave()
    {
        if (left < Balls && HasBatted) score ??= homeRuns;
        AfterGame?.Invoke(score);
    }

    public override void StartGame(int characterProfileId)
    {
        // A left-hander stands on the other side of the plate.
        if (Master.Character.FirstOrDefault(card => card.characterProfileId == characterProfileId) is { } girl)
        {
            batter.Person = resultCharacter.Person = PersonIds.Of(characterProfileId);
            if (girl.battingHand != RightHand) batter.Rect.Position = batter.Rect.Position with { X = -batter.Rect.Position.X };
        }
        AudioManager.I.PlayBgm("bgm_008", isLoop: true, fade: false);
        isWarm = !EventGuide.TellOnce("battingGuide");
        Run(Play());
    }

    // The longest hit stays on display as the mark to beat in the next round.
    IEnumerator Play()
    {
        (finishPart.Active, cheers.Active, standBy, homeRuns) = (false, false, false, 0);
        ShowHomeRuns();
        ShowRemaining(left = Balls);
        batter.Object.Active = true;
        batter.Motion = Stance;
        uiController.SetUp();
        ballController.ShowHow();
        while (!standBy) yield return null;
        ballController.Hide();
        if (!isWarm) yield return WarmUp();
        // From here on the machine no longer waits for the player.
        while (left > 0)
        {
            batter.Motion = Stance;
            uiController.CanSwing = true;
            ShowRemaining(--left);
            yield return Pitch();
        }
        yield return Wait.Seconds(Captioned);
        ShowResult();
    }

    /// The first ball is for practice and doesn't count. It is repeated until the player hits it.
    IEnumerator WarmUp()
    {
        practice.Active = true;
        while (result is not { Result: not BattingResult.Kind.Missed })
        {
            (uiController.CanSwing, aim.Active, timing.Active) = (true, true, false);
            yield return Pitch();
        }
        (practice.Active, isWarm, hasSwung, best, homeRuns) = (false, true, false, 0, 0);
        ShowHomeRuns();
        yield return Wait.Seconds(Captioned);
        Say("BattingBegins");
    }

    /// A player who leaves before hitting a ball has not played yet.
    bool HasBatted => hasSwung && (left == 0 || best > 0);

    void ShowResult()
    {
        (finishPart.Active, uiController.CanSwing, batter.Object.Active) = (true, false, false);      // the player takes her place
        if (HasBatted) score = homeRuns;
        (bestFlyDistance.Value, homeRunCount.Value) = ($"{best:F0}", $"{homeRuns}");
        bool won = IsWon(homeRuns);
        verdict.Value = Localize.I.Format(won ? "BattingWon" : best == 0 ? "BattingNoHit" : homeRuns == 0 ? "BattingNoHomeRun"
            : "BattingLost", ToWin - homeRuns);
        (resultCharacter.Motion, resultCharacter.Expression) = won ? ("cheer", "laugh") : ("stand", "sad");
        cheers.Active = won;
        Advise(againButton, !won);
        Advise(finishButton, won);
    }

    static void Advise(Button button, bool advised) =>
        (button.OnEnter, button.Get<ButtonFace>()!.Kind) = (advised, advised ? "primary" : "secondary");

    void ShowHomeRuns() => homeRunsSoFar.Value = $"{homeRuns} / {ToWin}";

    void ShowRemaining(int count)
    {
        remainBallCount.Value = $"{count}";
        for (int i = 0; i < remaining.Length; i++) remaining[i].Active = i < count;
    }

    IEnumerator Pitch()
    {
        (result, isHasty) = (null, false);
        lamp.Active = true;
        yield return Wait.Seconds(Windup);
        lamp.Active = false;
        ballController.ReleaseBall(easy: !isWarm);
        (awaitsSwing, isLetBy) = (true, false);
        while (result == null && ballController.BallReleased) yield return null;
        for (float meant = StillMeant; result == null && meant > 0; meant -= World.Delta) yield return null;
        awaitsSwing = false;
        if (result is { Result: not BattingResult.Kind.Missed } hit) yield return Fly(hit);
        else
        {
            distancePlate.Active = false;       // it belonged to the previous ball
            isLetBy = result == null && !isHasty;
            Say(result != null ? missed : isHasty ? "BattingEarly" : "BattingNoSwing");
        }
        while (ballController.BallReleased) yield return null;
        ballSpeed.Value = $"{ballController.BallSpeed:F0}";
        speedPlate.Active = true;
    }

    /// Before the ball comes, swings are only practice. If no other swing follows, the last one counts as too early.
    void Swing(Vector2 point)
    {
        Run(SwingBat());
        if (isLetBy)
        {
            isLetBy = false;
            Say("BattingLate");     // it says that the player hasn't swung
            return;
        }
        isHasty |= !awaitsSwing;
        if (!awaitsSwing || result != null) return;
        (hasSwung, aim.Active) = (true, false);
        uiController.CanSwing = false;
        float left = ballController.HitTiming;
        ShowMoment(left);
        result = BattingResult.Of(point, ballController.BallPoint, left);
        missed = left > BattingResult.EarliestSwing ? "BattingEarly" : left < 0 ? "BattingLate" : "BattingMissed";
        if (result.Value.Result == BattingResult.Kind.Missed) return;
        AudioManager.I.PlaySe(result.Value.Result == BattingResult.Kind.Foul ? Sound.Foul : Sound.MachineHit);
        ballController.Hide();
    }

    /// Shows how early or late the swing was, so that the player can improve.
    void ShowMoment(float left)
    {
        timing.Active = true;
        moment.Position = new(ScaleEnd * Math.Clamp((BattingResult.BestMoment - left) / ScaleSeconds, -1, 1), 0);
        moment.Pop();
    }

    IEnumerator SwingBat()
    {
        foreach (var pose in SwingPoses)
        {
            batter.Motion = pose;
            yield return Wait.Seconds(PoseSeconds);
        }
        if (result is { Result: not BattingResult.Kind.Missed }) yield break; // the batter watches the ball fly
        yield return Wait.Seconds(BackToStand);
        batter.Motion = Stance;
    }

    IEnumerator Fly(BattingResult hit)
    {
        bool isHomeRun = hit.Result == BattingResult.Kind.HomeRun;
        if (isHomeRun) homeRuns++;
        SceneManager.I.CurrentScene?.MainCamera.Object.GetOrAdd<CameraShaker>().ShakeWithParam(Jolt, (int)(hit.Distance / 10), vibrato: 10, randomness: 90);
        yield return Flash(ballController.BallPlace);
        hitBall.Active = true;
        var (ball, side) = (hitBall.Rect, hit.ToLeft ? -1 : 1);
        (ball.Position, ball.Scale) = (ballController.BallPlace, Vector2.One);
        ball.ScaleTo(0.2f, Flight);
        // A foul leaves the cage at the side, a home run flies to the sign.
        ball.MoveTo(hit.Result switch
        {
            BattingResult.Kind.HomeRun => Sign,
            BattingResult.Kind.Foul => new(side * 620, 300),
            _ => new(side * 260, 120 + hit.Distance),
        }, Flight).Ease(Ease.OutQuad);
        yield return CountDistance(hit.Distance);
        hitBall.Active = false;
        if (isHomeRun)
        {
            AudioManager.I.PlaySe(Sound.MachineHomeRun);
            Run(Flash(Sign));
        }
        if (hit.Result == BattingResult.Kind.Foul) AudioManager.I.PlaySe(Sound.CallFoul);
        if (isWarm) ShowHomeRuns();
        cheers.Active = isHomeRun;
        Say($"Batting{hit.Result}");
    }

    IEnumerator CountDistance(float distance)
    {
        (distancePlate.Active, newBest.Active) = (true, false);
        for (float left = 1; left > 0; left -= World.Delta / Flight)
        {
            flyDistance.Value = $"{distance * (1 - left * left):F0}";
            yield return null;
        }
        flyDistance.Value = $"{distance:F0}";
        newBest.Active = isWarm && distance > best;
        best = Math.Max(best, distance);
    }

    IEnumerator Flash(Vector2 place)
    {
        flash.Position = place;
        flash.Object.Active = true;
        yield return Wait.Seconds(Impact);
        flash.Object.Active = false;
    }

    /// The machine doesn't wait for the message.
    void Say(string key)
    {
        caption.Value = Localize.I.Get(key);
        caption.Object.Active = true;
        caption.Rect.Pop();
        int call = ++calls;
        After(Captioned, () =>
        {
            if (call == calls) caption.Object.Active = cheers.Active = false;
        });
    }
}
