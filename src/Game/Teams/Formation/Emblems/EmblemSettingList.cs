namespace Quorvin.Scene.OrderFormation.UI.Emblem;

/// The crests that the school owns, each with all the shapes that it has had.
public sealed class EmblemSettingList : PooledList<List<Model.Master.Emblem>>;
