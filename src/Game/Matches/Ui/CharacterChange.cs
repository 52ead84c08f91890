namespace Quorvin.Match.Game.Ui;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.NeoLogic.LuaData;
using Position = Quorvin.Model.Position;

/// Shows who comes in for whom.
public sealed class CharacterChange : Component
{
    public enum SubstitutionType { Hitter, Pitcher }

    public sealed record Argument(Character NextCharacter, Position.Index NextCharacterPosition,
        Character PreviousCharacter, Position.Index PreviousCharacterPosition, SubstitutionType SubstitutionType, bool IsAlly);

    [Layout] readonly CharacterListItem previousCharacter = null!, nextCharacter = null!;
    [Layout] readonly PositionMark previousCharacterPositionIcon = null!, nextCharacterPositionIcon = null!;
    [Layout] readonly Text nextName = null!;
    [Layout] readonly SceneObject pitcherChange = null!, hitterChange = null!;

    Argument? current;
    Engine.Sequence? coming;

    /// Starts again if another change is shown.
    public void StartChangeAnimation(Argument argument)
    {
        StopAnimation();
        current = argument;
        var next = new PlayerBase(argument.NextCharacter, !argument.IsAlly).PlayerCharacter;
        nextCharacter.SetCharacter(next, skinOn: true);
        previousCharacter.SetCharacter(new PlayerBase(argument.PreviousCharacter, !argument.IsAlly).PlayerCharacter, skinOn: true);
        nextName.Value = next?.ProfileMaster?.FullName ?? "";
        (nextCharacterPositionIcon.Position, previousCharacterPositionIcon.Position) = (argument.NextCharacterPosition, argument.PreviousCharacterPosition);
        pitcherChange.Active = argument.SubstitutionType == SubstitutionType.Pitcher;
        hitterChange.Active = argument.SubstitutionType == SubstitutionType.Hitter;
        coming = World.Sequences.Run(Appear());
    }

    // Waits for the pictures and for the end of the last play.
    IEnumerator Appear()
    {
        yield return Wait.For(HeadStart.DrawPictures(Object, inactive: true));
        while (IsPlayTold) yield return null;
        if (this.Alive()) Object.Active = true;
    }

    static bool IsPlayTold => Context.Displays.HitBall is { HasWords: true };

    // Hides it when it would cover the result of the next play.
    protected override void OnLateFrame()
    {
        if (IsPlayTold) StopAnimation();
    }

    /// Called by the animation at its end.
    public void StopAnimation()
    {
        current = null;
        coming?.Stop();
        Object.Active = false;
    }

    /// Called when the panel below may show another player.
    public void StopUnlessFor(ulong memberId)
    {
        if (current != null && current.NextCharacter.id != memberId) StopAnimation();
    }
}
