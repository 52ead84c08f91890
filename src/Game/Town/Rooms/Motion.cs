namespace Quorvin.WanderingSpace;

/// What a girl in a room does, by the numbers of her line.
public enum Motion { Stand = 0, Walk = 1, Sit = 2, SitEat = 4, Happy = 7 }
