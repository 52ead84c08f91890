using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// What all lists of cards tell about each of them. The player's choice outlives the game.
public static class AttentionParameterModeSetting
{
    const string PreferenceKey = "AttentionMode";

    public static AttentionParameterMode SharedAttentionParameterMode
    {
        get => (AttentionParameterMode)Preferences.GetInt(PreferenceKey, (int)AttentionParameterMode.EvaluationScore);
        set => Preferences.SetInt(PreferenceKey, (int)value);
    }
}
