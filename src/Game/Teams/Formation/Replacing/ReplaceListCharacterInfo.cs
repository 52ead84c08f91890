using Quorvin.Scene.OrderFormation.UI;

namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// An entry of the list. The one without anybody takes out whoever has the place.
public sealed record ReplaceListCharacterInfo(TeamCharacter? TeamCharacter, MaskType MaskType);
