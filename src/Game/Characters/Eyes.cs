namespace Quorvin.Characters;

/// What the eyes of a living figure do at the moment.
enum Eyes { Still, Closed, Aside }
