namespace Quorvin.Match.Game.Ui;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Model;

/// What somebody calls out. It is gone after a while.
public sealed class UIBalloon : Component
{
    [Layout] readonly Text text = null!;
    [Layout] readonly CharacterListItem face = null!;
    [Layout] readonly float seconds = 2.5f, widest = 200;

    protected override void OnCreated() => After(seconds, Object.Destroy);

    // Nobody has heard the end of it.
    protected override void OnDisabled() => Object.Destroy();

    public void Set(string words, ICharacter? speaker)
    {
        if (speaker != null) face.SetCharacter(speaker, skinOn: true);
        text.Value = words;
        text.Object.GetOrAdd<LayoutElement>().PreferredWidth = Math.Min(widest, text.Measure(Axis.X).Preferred);
        Run(Appear());
    }

    /// As soon as her face is drawn.
    IEnumerator Appear()
    {
        var group = Object.GetOrAdd<Group>();
        group.Alpha = 0;
        for (var drawn = HeadStart.DrawPictures(Object); !drawn.IsCompleted;) yield return null;
        group.Alpha = 1;
    }

    /// Reaches to the left of whoever speaks.
    public void Turn()
    {
        Rect.AnchorMin = Rect.AnchorMax = Rect.AnchorMin with { X = 1 };
        Rect.Position *= new Vector2(-1, 1);
    }
}
