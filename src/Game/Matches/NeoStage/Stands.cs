namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Scene;

/// The stands of the field that is played on, from close by.
public sealed class Stands : Component
{
    [Layout] readonly Image field = null!;

    public void Show() => field.Picture = MatchCommonBg.FieldNow.Field;
}
