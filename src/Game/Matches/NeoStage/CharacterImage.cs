namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Characters;
using Quorvin.GUI;
using Quorvin.Match.AtBatDrama;
using Quorvin.Match.Game.Play;
using Quorvin.Match.Game.Ui;
using Quorvin.Model;
using Quorvin.Model.Master;

/// A girl's place in a scene. The layout decides whether she is shown from close by, on her card or as a small figure.
public sealed class CharacterImage : Component
{
    const float UsualHeight = 0.93f, SlowestStep = 0.8f, StepApart = 0.1f;
    const int Steps = 5;

    /// How often each kind of scene has been shown. The key is its first pose.
    static readonly PerWorld<Dictionary<string, int>> Times = new(() => []);

    [Layout] readonly Portrait? closeUp;

    /// Her possible reactions afterwards. The one that suits her best is shown.
    [Layout] readonly Portrait[] next = [];

    /// The possible poses. Each girl has her own.
    [Layout] readonly string[] poses = [];
    [Layout] readonly Image? characterImage;
    [Layout] readonly DressedFigure? smallFigure;
    [Layout] readonly Text? characterName, serif;

    /// The number of the voice line that is written here.
    [Layout] readonly int serifCue;

    /// The occasion for which girls with her temper have lines, if she has none of her own.
    [Layout] readonly MatchLiveEmotion.Occasion occasion;

    /// She celebrates with others, each in her own way.
    [Layout] readonly bool rejoices;

    /// She isn't mirrored for a left-hander, because she has to face somebody.
    [Layout] readonly bool lockLr;

    /// She faces the opposite direction to the drawn pose.
    [Layout] readonly bool turned;

    /// She makes a great effort, and her face shows it.
    [Layout] readonly bool strives;

    /// The result is still open, and her face shows how things stand.
    [Layout] readonly bool hopes;

    [Layout] public bool Enemy { get; private set; }

    /// The number with which the scene plays her voice.
    [Layout] public int VoiceIndex { get; private set; }

    /// The situation that her face shows. Set when the scripts already know more than she can.
    internal Ease? Moment { private get; set; }

    /// The character with her current look.
    public Model.Master.Character? Model { get; private set; }

    Portrait? feeling;
    ICharacter? shown;

    // Girls who face each other before a pitch have several expressions.
    int EaseNow => poses.Length == 0 && !hopes ? 0 : Enemy == Context.AtBat.IsPlayerTurn ? (Moment ?? Ease.Now).OfPitcher : (Moment ?? Ease.Now).OfBatter;

    // What pitchers call out before a pitch is full of energy.
    bool IsTiredPitcher => occasion == MatchLiveEmotion.Occasion.Pitch && Context.LogicCore.IsPitcherTired;

    int Before => poses.Length > 0 ? Times.Value.GetValueOrDefault(poses[0]) : 0;

    // Counted here, because a scene has several places for her and only one of them is shown.
    protected override void OnEnabled()
    {
        if (poses.Length > 0) Times.Value[poses[0]] = Before + 1;
        // If only faces are visible, her pose was replaced and doesn't count.
        if (closeUp is { Object.Active: true } && (poses.Length == 0 || poses.Contains(closeUp.Pose))) Feelings.See(closeUp.Pose);
        if (feeling != null) Feelings.See(feeling.Pose);
        if (serif is { Object.ActiveInTree: true }) Object.InParents<StageSetAnimationController>()?.WaitFor(serif.Value);
    }

    /// <param name="joys">Poses that fit a hit like hers.</param>
    public void SetCharacter(ICharacter character, IReadOnlyList<string>? joys = null)
    {
        (shown, Model) = (character, character.SkinCharacter);
        if (Model == null) return;
        Object.Active = true;
        if (serif != null)
            Say(Game.Sequence.Sequence.IsHurried || IsTiredPitcher || Master.CharacterSerifInVoice.LineOf(Model, serifCue) is not { } own ? null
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

    /// Gives neighbors different heights and rhythms.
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

    /// Before a match she faces the other captain.
    public void SetCaptain(ICharacter girl, ICharacter? other)
    {
        SetCharacter(girl);
        if (Model != null) closeUp?.Shot = Bearing.Of(closeUp.Shot, girl, other, isOwn: !Enemy, ready: true);
    }

    /// After the match she shakes hands with the other captain.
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
