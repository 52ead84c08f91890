namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Scene;

/// The stands of the current stadium, seen from close by.
public sealed class Stands : Component
{
    [Layout] readonly Image field = null!;

    public void Show() => field.Picture = MatchCommonBg.FieldNow.Field;
}
