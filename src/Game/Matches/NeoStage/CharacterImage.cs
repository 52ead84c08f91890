namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Characters;
using Quorvin.GUI;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Model.Master;

/// Somebody's place in a scene. The layout decides whether she is seen from close by, on her card or small.
public sealed class CharacterImage : Component
{
    const float UsualHeight = 0.93f, SlowestStep = 0.8f, StepApart = 0.1f;
    const int Steps = 5;

    /// How often each kind of scene has been seen, by its first pose.
    static readonly PerWorld<Dictionary<string, int>> Times = new(() => []);

    [Layout] readonly Portrait? closeUp;

    /// What she does after that: of several, what is like her.
    [Layout] readonly Portrait[] next = [];

    /// Each girl has her own among them.
    [Layout] readonly string[] poses = [];
    [Layout] readonly Image? characterImage;
    [Layout] readonly DressedFigure? smallFigure;
    [Layout] readonly Text? characterName, serif;

    /// The line of hers that is written here, by the number of its voice.
    [Layout] readonly int serifCue;

    /// When others of her temper would have words, too.
    [Layout] readonly MatchLiveEmotion.Occasion occasion;

    /// She is glad together with others, each in her own way.
    [Layout] readonly bool rejoices;

    /// She never turns round, whatever hand she uses: she has somebody to look at.
    [Layout] readonly bool lockLr;

    /// She looks from the other side than her poses are drawn.
    [Layout] readonly bool turned;

    /// What she does takes all her strength, and her face shows it.
    [Layout] readonly bool strives;

    /// All is still open, and her face shows how it stands.
    [Layout] readonly bool hopes;

    [Layout] public bool Enemy { get; private set; }

    /// By which the scene calls for her voice.
    [Layout] public int VoiceIndex { get; private set; }

    /// What her face may know, where more has been decided.
    internal Ease? Moment { private get; set; }

    /// Whom it shows, as she looks now.
    public Model.Master.Character? Model { get; private set; }

    Portrait? feeling;
    ICharacter? shown;

    // Those who face each other before a pitch have several ways to do so.
    int EaseNow => poses.Length == 0 && !hopes ? 0 : Enemy == Context.AtBat.IsPlayerTurn ? (Moment ?? Ease.Now).OfPitcher : (Moment ?? Ease.Now).OfBatter;

    int Before => poses.Length > 0 ? Times.Value.GetValueOrDefault(poses[0]) : 0;

    // A scene has several places for her, and only one of them is seen.
    protected override void OnEnabled()
    {
        if (poses.Length > 0) Times.Value[poses[0]] = Before + 1;
        // Where only faces are seen, her pose isn't one of hers.
        if (closeUp is { Object.Active: true } && (poses.Length == 0 || poses.Contains(closeUp.Pose))) Feelings.See(closeUp.Pose);
        if (feeling != null) Feelings.See(feeling.Pose);
        if (serif is { Object.ActiveInTree: true }) Object.InParents<StageSetAnimationController>()?.WaitFor(serif.Value);
    }

    /// <param name="joys">What she may do after a hit like hers.</param>
    public void SetCharacter(ICharacter character, IReadOnlyList<string>? joys = null)
    {
        (shown, Model) = (character, character.SkinCharacter);
        if (Model == null) return;
        Object.Active = true;
        if (serif != null)
            Say(Game.Sequence.Sequence.IsHurried || Master.CharacterSerifInVoice.LineOf(Model, serifCue) is not { } own ? null
                : Calls.Next((int)occasion, Model.characterProfileId, own));
        if (poses.Length > 0) closeUp?.Pose = Feelings.PoseOf(character, poses);
        if (rejoices) Rejoice();
        Dress(closeUp, character);
        feeling = next.Length > 0 ? Feelings.Choose(next, character, Before, joys) : null;
        Dress(feeling, character);
        characterImage?.Picture = Model.GetCharacterListLargeSprite(character.Uniform);
        smallFigure?.SetPlayer(character, isOwn: !Enemy, turns: !lockLr);
        characterName?.Value = character.ProfileMaster?.MatchName ?? "";
    }

    /// Nobody is as tall as her neighbour or hops in step with her.
    public void Rejoice()
    {
        if (shown is not { SkinCharacter: not null } character) return;
        closeUp?.Pose = Feelings.StandingJoyOf(character);
        string joy = Feelings.JoyOf(character);
        smallFigure?.Frames = joy;
        smallFigure?.Rect.Scale = new((CharacterStudio.Game.Kit.Find(PersonIds.Of(character))?.Build?.Body ?? 1) / UsualHeight);
        if (Get<Animator>() is not { } moves) return;
        moves.SetBool("hops", Feelings.Hops(joy));
        moves.Speed = SlowestStep + StepApart * (character.CharacterProfileId % Steps);
    }

    void Dress(Portrait? portrait, ICharacter character)
    {
        if (portrait == null) return;
        var shot = FieldLight.Nearby(portrait.Shot.Of(character, isOwn: !Enemy) with { Mirrored = lockLr ? turned : null });
        portrait.Shot = strives && portrait == closeUp ? DuelFaces.Show(shot, DuelFaces.Of(character).Effort)
            : shot.Expression == "laugh" && !hopes ? Bearing.Glad(shot, character.SkinCharacter!)
            : lockLr || hopes ? DuelFaces.Show(shot, DuelFaces.Of(character).Waiting(EaseNow, speaks: serif?.Object.Parent!.Active == true)) : shot;
    }

    /// She faces another captain before a match.
    public void SetCaptain(ICharacter girl, ICharacter? other)
    {
        SetCharacter(girl);
        if (Model != null) closeUp?.Shot = Bearing.Of(closeUp.Shot, girl, other, isOwn: !Enemy, ready: true);
    }

    /// After the match she gives that captain her hand.
    public void ShakeHands(ICharacter girl)
    {
        SetCharacter(girl);
        if (Model != null) closeUp?.Shot = Bearing.Shaking(closeUp.Shot, girl, isOwn: !Enemy);
    }

    public void SetExpression(string expression) => closeUp?.Expression = expression;

    void Say(string? words)
    {
        if (serif == null) return;
        serif.Value = words ?? "";
        serif.Object.Parent!.Active = words != null;
    }
}
