using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Scene.Stair;

/// Short scenes of a match that is skipped.
public sealed class SkipResultAnimationController : AnimationController
{
    const string LoopNoteStateName = "Note", Complete = "Complete";

    [Layout] readonly List<string> plays = [];
    [Layout] readonly List<SmallFigure> figures = [];
    [Layout] readonly Image? bg;

    int last = -1;

    /// <param name="bgId">The stadium.</param>
    public void SetBg(int bgId, Uniform? rival, uint? chapter = null) =>
        bg?.Picture = MatchCommonBg.FieldOf(weather: 0, bgId, rival, chapter: chapter).Field;

    /// Shows a random member of the line-up in a different scene from the last one.
    public IEnumerator PlayOnce()
    {
        if (Player.Team.Data?.order?.Characters.Select(cell => cell.Character).OfType<Model.Character>().ToArray() is { Length: > 0 } members)
            SetCharacter(members[World.Random.Next(members.Length)]);
        last = last < 0 ? World.Random.Next(plays.Count) : (last + 1 + World.Random.Next(plays.Count - 1)) % plays.Count;
        TargetAnimator.Play(plays[last]);
        yield return WaitForStateByName(LoopNoteStateName);
    }

    public void PlayComplete()
    {
        SetCharacter(Player.Team.Data?.order?.Captain);
        TargetAnimator.Play(Complete);
    }

    void SetCharacter(Model.Character? member)
    {
        if (member == null) return;
        // Cleared first, so that the motion restarts even for the same girl.
        foreach (var figure in figures) (figure.Person, figure.Person) = ("", PersonIds.Of(member.CharacterProfileId));
    }
}
