namespace Quorvin.Match.Game.Play;

using System.Numerics;
using Quorvin.Match.Data;

/// A place on the field for one figure, known by its name. What lies on it appears with her.
public sealed class LittleCharacterBase : Component
{
    const float Feet = 28f / 512; // of the height, above the lower edge of her picture

    [Layout] readonly SDCharaMotion character = null!;
    [Layout] readonly SceneObject shadow = null!;

    protected override void OnCreated()
    {
        var size = Rect.Size;
        shadow.Rect.Size = size * new Vector2(0.55f, 0.08f);
        shadow.Rect.Position = new(0, size.Y * Feet);
    }

    public void Set(Member member, string motionName, int colorId)
    {
        if (member.PlayerCharacter?.SkinCharacter is not { } look) return;
        character.Motion = FigureMotion.Of(motionName);
        character.SetImageByCharacterId(look.id, colorId);
    }
}
