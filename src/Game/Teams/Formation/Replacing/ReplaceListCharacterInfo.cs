using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// An entry of the list. The one without a girl removes the current one.
public sealed record ReplaceListCharacterInfo(TeamCharacter? TeamCharacter, MaskType MaskType);
