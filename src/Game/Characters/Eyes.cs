namespace Quorvin.Characters;

/// The state of an animated figure's eyes.
enum Eyes { Still, Closed, Aside }
