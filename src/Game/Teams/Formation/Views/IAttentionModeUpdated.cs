using AttentionParameterMode = Quorvin.GUI.CharacterListItemRectangular.AttentionParameterMode;

namespace Quorvin.Scene.OrderFormation.UI;

/// A view whose icons show the value that is selected in the header.
public interface IAttentionModeUpdated
{
    void OnAttentionModeChanged(AttentionParameterMode attentionMode);
}
