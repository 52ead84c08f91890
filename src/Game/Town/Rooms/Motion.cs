namespace Quorvin.WanderingSpace;

/// The motions of girls in a room, by the number in their lines.
public enum Motion { Stand = 0, Walk = 1, Sit = 2, StandingEat = 3, SitEat = 4, Happy = 7, Sad = 8, Shock = 9, StandingDrink = 10, SitDrink = 11 }
