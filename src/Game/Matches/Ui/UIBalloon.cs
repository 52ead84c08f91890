namespace Quorvin.Match.Game.Ui;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;

/// What somebody calls out. It is gone after a while.
public sealed class UIBalloon : Component
{
    [Layout] readonly Text text = null!;
    [Layout] readonly CharacterListItem face = null!;
    [Layout] readonly float seconds = 2.5f, widest = 170;

    // Nobody has heard the end of it.
    protected override void OnDisabled() => Object.Destroy();

    public void Set(string words, ICharacter? speaker)
    {
        if (speaker != null) face.SetCharacter(speaker, skinOn: true);
        text.Value = words;
        text.Object.GetOrAdd<LayoutElement>().PreferredWidth = Math.Min(widest, text.Measure(Axis.X).Preferred);
        Run(Appear());
    }

    static bool IsAboutChange => NeoMatchGadgetController.Get<NeoCharacterDisplay>().Any(card => card.TellsOfChange);

    /// There the pitcher stands where the words would.
    static bool IsSeenFromMound => Context.Displays.MoundView is { IsOpen: true };

    /// She would come by behind the words, or is about to: whoever still stands there has batted.
    static bool IsInBattersWay =>
        Context.Displays.Figures is { IsBatterEntering: true } or { HasBatter: false } || Context.Sequence is { IsAtBatDecided: true };

    /// What became of the play is read first.
    static bool IsPlayNamed => Context.Displays.HitBall is { HasWords: true };

    static bool IsBesideScene => Context.Sequence is { } sequence
        && (sequence.Nearby.Children.Any(view => view.Active) || sequence.CutInParent.AllInChildren<StageSetAnimationController>(inactive: true).Any());

    /// Something else is to be read or seen there.
    static bool IsInTheWay => IsAboutChange || IsSeenFromMound || IsPlayNamed || IsBesideScene;

    /// As soon as her face is drawn and nothing else is to be seen there. What comes later cuts her short.
    IEnumerator Appear()
    {
        var group = Object.GetOrAdd<Group>();
        group.Alpha = 0;
        for (var drawn = HeadStart.DrawPictures(Object); !drawn.IsCompleted || IsInTheWay || IsInBattersWay;) yield return null;
        group.Alpha = 1;
        // where frames take long, the world's time is slower
        for (double end = World.RealTime + seconds; World.RealTime < end && !IsInTheWay;) yield return null;
        Object.Destroy();
    }

    /// Reaches to the left of whoever speaks.
    public void Turn()
    {
        Rect.AnchorMin = Rect.AnchorMax = Rect.AnchorMin with { X = 1 };
        Rect.Position *= new Vector2(-1, 1);
    }
}
