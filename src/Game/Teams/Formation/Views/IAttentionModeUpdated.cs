using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.Scene.OrderFormation.UI;

/// Shows icons that tell what the player has chosen in the header.
public interface IAttentionModeUpdated
{
    void OnAttentionModeChanged(AttentionParameterMode attentionMode);
}
