using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.GUI;

/// Which value all lists of cards show on each card. The choice is saved.
public static class AttentionParameterModeSetting
{
    const string PreferenceKey = "AttentionMode";

    public static AttentionParameterMode SharedAttentionParameterMode
    {
        get => (AttentionParameterMode)Preferences.GetInt(PreferenceKey, (int)AttentionParameterMode.EvaluationScore);
        set => Preferences.SetInt(PreferenceKey, (int)value);
    }
}
