namespace Quorvin.Match.Game.Ui;

using System.Collections;
using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model;

/// A balloon with something a girl calls out. It disappears after a while.
public sealed class UIBalloon : Component
{
    [Layout] readonly Text text = null!;
    [Layout] readonly CharacterListItem face = null!;
    [Layout] readonly float seconds = 2.5f, widest = 178;

    // It may be created while a duel hides this part of the screen.
    protected override void OnStarted() => Run(Appear());

    // Once hidden, a balloon doesn't come back.
    protected override void OnDisabled() => Object.Destroy();

    public void Set(string words, ICharacter? speaker)
    {
        if (speaker != null) face.SetCharacter(speaker, skinOn: true);
        text.Value = words;
        text.Object.GetOrAdd<LayoutElement>().PreferredWidth = Math.Min(widest, text.Measure(Axis.X).Preferred);
        Object.GetOrAdd<Group>().Alpha = 0;
    }

    static bool IsAboutChange => NeoMatchGadgetController.Get<NeoCharacterDisplay>().Any(card => card.TellsOfChange);

    /// In this view, the pitcher is in the same place.
    static bool IsSeenFromMound => Context.Displays.MoundView is { IsOpen: true };

    /// A batter walks behind the text, or will soon. A batter who is still there has finished her turn.
    static bool IsInBattersWay =>
        Context.Displays.Figures is { IsBatterEntering: true } or { HasBatter: false } || Context.Sequence is { IsAtBatDecided: true };

    /// The result of the play has to be read first.
    static bool IsPlayNamed => Context.Displays.HitBall is { HasWords: true };

    static bool IsBesideScene => Context.Sequence is { } sequence
        && (sequence.Nearby.Children.Any(view => view.Active) || sequence.CutInParent.AllInChildren<StageSetAnimationController>(inactive: true).Any());

    /// Something more important is shown there.
    static bool IsInTheWay => IsAboutChange || IsSeenFromMound || IsPlayNamed || IsBesideScene;

    /// Appears when her picture is ready and the place is free. It disappears early if the place is needed.
    IEnumerator Appear()
    {
        for (var drawn = HeadStart.DrawPictures(Object); !drawn.IsCompleted || IsInTheWay || IsInBattersWay;) yield return null;
        Object.Get<Group>()!.Alpha = 1;
        // uses real time, because the world's time is slower when frames take long
        for (double end = World.RealTime + seconds; World.RealTime < end && !IsInTheWay;) yield return null;
        Object.Destroy();
    }

    /// Places the balloon to the left of the girl.
    public void Turn()
    {
        Rect.AnchorMin = Rect.AnchorMax = Rect.AnchorMin with { X = 1 };
        Rect.Position *= new Vector2(-1, 1);
    }
}
