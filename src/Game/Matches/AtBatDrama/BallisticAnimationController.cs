namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// Shows where a batted ball goes, in one or two scenes.
public sealed class BallisticAnimationController : Component
{
    const string Folder = "Match/Duel/Balls/";

    [Layout] readonly int homeRunConfirmedProbability; // in percent
    [Layout] readonly float besideHer; // distance from the middle to the words about a home run, so that they don't cover the batter's face
    [Layout] readonly SceneObject root = null!;
    [Layout] readonly DuelScore duelScore = null!;
    [Layout] readonly BallisticResultController result = null!, homeRun = null!;

    BallisticAnimation[] scenes = [];

    /// Prepares what all scenes share.
    public static void Prepare() => Layouts.Get(Folder + "Frame").Get<BallisticAnimation>()!.Prepare();

    /// The last scene stays until the field shows the result, too. Only our own home runs are shown to their end; for all other
    /// plays the result is enough.
    public IEnumerator Play(Argument argument)
    {
        Object.Active = true;
        result.Object.Active = homeRun.Object.Active = false;
        duelScore.Set(argument.Situation);
        // All at once, so that workers draw the second scene while the first is shown.
        scenes = Array.ConvertAll(GetAnimationTemplateNames(argument.AtBat), name => Layouts.Get(Folder + name).Copy<BallisticAnimation>(root));
        foreach (var scene in scenes) scene.Set(argument.People);
        if (IsRunOnOut(argument.AtBat)) scenes[^1].Set(argument.People with { IsSafe = true, Batter = Reactions.ScorerOf(argument.AtBat) });
        if (argument.AtBat.EndsMatch()) scenes[^1].Object.Find("confetti")?.Active = false;     // the confetti has to wait until the runner is home
        yield return StillPicture.UntilReady(scenes[0].Object);
        foreach (var scene in scenes)
        {
            bool isLast = scene == scenes[^1];
            duelScore.Object.Active = !isLast || !IsOwnHomeRun(argument.AtBat);     // nothing may cover the ball in the sky
            var playing = Run(scene.PlayAsync(showResult: isLast));
            if (isLast)
            {
                while (!playing.Done && !scene.OnResultTiming) yield return null;
                if (argument.People.IsSafe || argument.AtBat.IsOffenceScored() && !argument.AtBat.IsRunForTwoOuts()) scene.Regret();
                homeRun.Rect.Position = new(besideHer * (scene.IsTurned ? 1 : -1), homeRun.Rect.Position.Y);
                duelScore.Set(argument.Situation with { Situation = argument.AtBat.AfterGameSituation, Balls = 0, Strikes = 0 });
                if (argument.AtBat.IsOffenceScored()) duelScore.Object.Active = false;      // the new score is shown larger elsewhere
                (IsOwnHomeRun(argument.AtBat) ? homeRun : result).SetResultSprite(argument.AtBat);
            }
            if (IsOwnHomeRun(argument.AtBat)) yield return playing;
            else if (isLast)
                // uses real time, because the world's time is slower when frames take long
                for (double end = World.RealTime + argument.ReadingTime; World.RealTime < end;) yield return null;
            else
            {
                // the fielder doesn't throw to first
                while (!playing.Done && !scene.OnResultTiming && !(argument.AtBat.IsForceOut() && scene.IsThrown)) yield return null;
                playing.Stop();
            }
            if (isLast) yield break;
            yield return StillPicture.UntilReady(scenes[^1].Object);      // otherwise the words would be shown over an empty field
            scene.Object.Active = false;
        }
    }

    public void Clear()
    {
        foreach (var scene in scenes)
            if (scene.Alive()) scene.Object.Destroy();
        scenes = [];
        Object.Active = false;
    }

    public string[] GetAnimationTemplateNames(IUsableAtBat atBat)
    {
        if (!atBat.IsHomeRun())
        {
            var way = PickAnimation(atBat);
            if (IsRunOnOut(atBat)) return [.. way, atBat.IsPlayerTurn ? "OwnHit" : "OnBase"];
            return atBat.IsPlayerTurn && atBat.IsHit() && way.Length == 1 && !atBat.EndsMatch()
                ? [.. way, atBat.IsOffenceScored() ? "OwnRuns" : "OwnHit"] : way;
        }
        if (!IsOwnHomeRun(atBat)) return ["HomeRun", "OnBase"];
        bool isCertain = atBat.TidalHomerun || World.Random.Next(100) < homeRunConfirmedProbability;
        return [isCertain ? "HomeRunConfirmed" : "HomeRun", "HomeRunConfirmedDrop"];
    }

    /// The run wasn't shown, and it matters more than the out, unless the rivals lost two players for it.
    static bool IsRunOnOut(IUsableAtBat atBat) =>
        atBat.IsOffenceScored() && !atBat.IsRunForTwoOuts() && atBat.IsOut() && !atBat.IsSacrificefly() && !atBat.IsPlayAtHome() && !atBat.EndsMatch();

    static bool IsOwnHomeRun(IUsableAtBat atBat) => atBat.IsPlayerTurn && atBat.IsHomeRun();

    /// <param name="isPraised">The fielder will be praised for it.</param>
    public static string[] PickAnimation(IUsableAtBat atBat, bool isPraised = false)
    {
        bool isOnRight = atBat.DefensePlayer is Position.Index.First or Position.Index.Second;
        if (atBat.IsPlayAtHome()) return [isOnRight ? "AtHomeRight" : "AtHome"];
        var ball = atBat.Ballistic!;
        string name = $"{ball.Area}{ball.Angle}";
        if (name == "InfieldGrounder" && isOnRight) name = "InfieldGrounderRight";
        if ((atBat.IsDouble() || atBat.IsTriple()) && ball.Angle is Ballistic.AngleEnum.Grounder or Ballistic.AngleEnum.HalfLiner) name = "OutfieldGap";
        if (atBat.HoldsRunners() && atBat.IsCaughtBattingOut()) return ["OutfieldShort"];       // this scene shows the fielder on her feet, ready to throw
        if (name is "OutfieldFly" or "OutfieldLiner" && atBat.IsSingle()) name = "OutfieldHalfLiner";       // the other scenes lead to the fence
        if (name is "OutfieldFly" or "OutfieldHalfLiner" && (isPraised || atBat.IsFinePlay()) && !atBat.IsSacrificefly()) name = "OutfieldDive";
        if (atBat.IsForceOut()) return [name, atBat.ForceOutReceiver(atBat.DefensePlayer ?? default) == Position.Index.Third ? "StealThird" : "Steal"];
        return atBat.IsInfieldHit() ? [name, "FirstBaseResult"] : atBat.IsSacrificefly() ? [name, "HomeThrow"] : [name];
    }

    /// <param name="Situation">As it was before the pitch.</param>
    /// <param name="ReadingTime">How many seconds the result is shown.</param>
    public sealed record Argument(DuelScore.Argument Situation, IUsableAtBat AtBat, BallisticAnimation.Argument People, float ReadingTime);
}
