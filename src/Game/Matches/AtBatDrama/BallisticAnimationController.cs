namespace Quorvin.Match.AtBatDrama;

using System.Collections;
using Quorvin.Match.Data;

/// Shows where a batted ball goes, in one scene or two.
public sealed class BallisticAnimationController : Component
{
    const string Folder = "Match/Duel/Balls/";

    [Layout] readonly int homeRunConfirmedProbability; // percent
    [Layout] readonly SceneObject root = null!;
    [Layout] readonly GameSituation gameSituation = null!;
    [Layout] readonly BallisticResultController result = null!;

    BallisticAnimation? scene;

    /// Makes ready what all scenes have in common.
    public static void Prepare() => Layouts.Get(Folder + "Frame").Get<BallisticAnimation>()!.Prepare();

    /// The last scene stays until the field has caught up.
    public IEnumerator Play(Argument argument)
    {
        Object.Active = true;
        result.Object.Active = false;
        gameSituation.Set(argument.Situation);
        var names = GetAnimationTemplateNames(argument.AtBat);
        for (int i = 0; i < names.Length; i++)
        {
            var last = scene;
            scene = Layouts.Get(Folder + names[i]).Copy<BallisticAnimation>(root);
            if (last.Alive()) last.Object.Destroy();
            scene.Set(argument.People);
            bool isLast = i == names.Length - 1;
            var playing = Run(scene.PlayAsync(showResult: isLast));
            if (isLast)
            {
                while (!playing.Done && !scene.OnResultTiming) yield return null;
                result.SetResultSprite(argument.AtBat);
            }
            yield return playing;
        }
    }

    public void Clear()
    {
        if (scene.Alive()) scene.Object.Destroy();
        scene = null;
        Object.Active = false;
    }

    public string[] GetAnimationTemplateNames(IUsableAtBat atBat)
    {
        if (!atBat.IsHomeRun()) return PickAnimation(atBat);
        bool isCertain = atBat.IsPlayerTurn && (atBat.TidalHomerun || World.Random.Next(100) < homeRunConfirmedProbability);
        return isCertain ? ["HomeRunConfirmed", "HomeRunConfirmedDrop"] : ["HomeRun"];
    }

    public static string[] PickAnimation(IUsableAtBat atBat)
    {
        var ball = atBat.Ballistic!;
        bool isInfieldHit = ball is { Area: Ballistic.AreaEnum.Infield, Angle: Ballistic.AngleEnum.Grounder } && !atBat.IsOut() && !atBat.IsError();
        string name = $"{ball.Area}{ball.Angle}";
        return isInfieldHit ? [name, "FirstBaseResult"] : [name];
    }

    /// <param name="Situation">Before the pitch.</param>
    public sealed record Argument(GameSituation.Argument Situation, IUsableAtBat AtBat, BallisticAnimation.Argument People);
}
