namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The school's crests, each with all shapes that it has had.
public sealed class EmblemSettingList : PooledList<List<Model.Master.Emblem>>;
