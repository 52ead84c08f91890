namespace Quorvin.Match.Animation.NeoStage;

using System.Collections;
using Quorvin.Match.Game.Sequence;
using Quorvin.Model;

/// The play that wins the match in its last half.
public sealed class WalkOffAnimationController : CharacterAnimationController
{
    [Layout] readonly CharacterImage[] batter = null!, runner = null!, team = null!;
    [Layout] readonly DressedFigure[] catcher = null!;
    [Layout] readonly ScoreController score = null!;

    /// Where the team runs to a batter who didn't score herself.
    [Layout] readonly SceneObject infield = null!;

    [Layout] readonly SceneObject umpire = null!, defence = null!;

    public ScoreController Score => score;

    /// <param name="home">The runner who scores the winning run.</param>
    public void SetPeople(ICharacter hero, ICharacter home, IEnumerable<ICharacter> others)
    {
        foreach (var place in batter) place.SetCharacter(hero);
        foreach (var place in runner) place.SetCharacter(home);
        foreach (var (place, girl) in team.Zip(others)) place.SetCharacter(girl);
    }

    /// The catcher of the losing side.
    public void SetCatcher(ICharacter? girl, bool isOwn)
    {
        foreach (var place in catcher) place.SetPlayer(girl, isOwn, turns: false);
    }

    /// The team waits at the plate.
    public void SetHomeRun()
    {
        SetWalk();
        infield.Active = false;
    }

    /// There is no throw, so nobody has to slide.
    public void SetWalk()
    {
        umpire.Active = defence.Active = false;
        runner[^1].Rejoice();
    }

    public override IEnumerator Play()
    {
        Object.Active = true;
        yield return Reach("Joy");
        yield return base.Play();
    }

    // Called by animations.
    public void CountRuns()
    {
        score.KeepSelfAfterPlay = true;
        Run(score.Play());
    }

    public void Embrace()
    {
        Array.ForEach(team, place => place.Rejoice());
        Context.Sequence?.Get<Gameset>()?.IsTold = true;
    }
}
