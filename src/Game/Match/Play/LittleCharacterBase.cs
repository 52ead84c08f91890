namespace Quorvin.Match.Game.Play;

using Quorvin.Match.Data;

/// A place on the field for one figure, known by its name. What lies on it appears with her.
public sealed class LittleCharacterBase : Component
{
    [Layout] readonly SDCharaMotion character = null!;

    public void Set(Member member, string motionName, int colorId)
    {
        if (member.PlayerCharacter?.SkinCharacter is not { } look) return;
        character.Motion = FigureMotion.Of(motionName);
        character.SetImageByCharacterId(look.id, colorId);
    }
}
