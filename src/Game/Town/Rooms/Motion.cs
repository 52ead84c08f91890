namespace Quorvin.WanderingSpace;

/// What a girl in a room does, by the numbers of her line.
public enum Motion { Stand = 0, Walk = 1, Sit = 2, StandingEat = 3, SitEat = 4, Happy = 7, Sad = 8, Shock = 9, StandingDrink = 10, SitDrink = 11 }
