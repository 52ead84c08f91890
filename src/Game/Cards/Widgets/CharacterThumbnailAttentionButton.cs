/*
 * Steps through the display modes on each tap, rewrites the button's text and then reports the new
 * mode to the callback given to Init. Init and SetAttentionMode don't invoke the callback, so
 * their caller has to bring the cards to that mode itself.
 */
using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// Switches which value the cards of a list show.
public sealed class CharacterThumbnailAttentionButton : Component
{
    [Layout] readonly Button switchButton = null!;
    [Layout] readonly Text buttonText = null!;

    Action<AttentionParameterMode>? onClicked;

    public AttentionParameterMode CurrentMode { get; private set; }

    protected override void OnCreated() => switchButton.OnOneClick(() =>
    {
        SetAttentionMode(GetRotateNextMode(CurrentMode));
        onClicked?.Invoke(CurrentMode);
    });

    public void Init(AttentionParameterMode mode, Action<AttentionParameterMode>? callback)
    {
        onClicked = callback;
        SetAttentionMode(mode);
    }

    public void SetAttentionMode(AttentionParameterMode mode)
    {
        CurrentMode = mode;
        // Level gives the key CharacterAttentionModeEvaluationLevel. SceneEvaluationScoreAndRank
        // has no case of its own and gets the text of EvaluationScore.
        buttonText.Value = Localize.I.Format("CharacterAttentionShown", Localize.I.Get("CharacterAttentionMode" + mode switch
        {
            AttentionParameterMode.Level => "EvaluationLevel",
            AttentionParameterMode.EvaluationRank => "EvaluationRank",
            AttentionParameterMode.Excesses => "Excesses",
            _ => "EvaluationScore",
        }));
    }

    /// <summary>
    /// The cycle is score, rank, level, excesses and back to score. SceneEvaluationScoreAndRank is
    /// never reached by tapping, and a tap leaves it for EvaluationScore.
    /// </summary>
    public static AttentionParameterMode GetRotateNextMode(AttentionParameterMode fromMode) => fromMode switch
    {
        AttentionParameterMode.EvaluationScore => AttentionParameterMode.EvaluationRank,
        AttentionParameterMode.EvaluationRank => AttentionParameterMode.Level,
        AttentionParameterMode.Level => AttentionParameterMode.Excesses,
        _ => AttentionParameterMode.EvaluationScore,
    };
}
