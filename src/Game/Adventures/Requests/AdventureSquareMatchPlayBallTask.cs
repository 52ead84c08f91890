namespace Quorvin.Network.Adventure;

/// Starts the match of a square. The match engine reads <see cref="ApiTask.ResponseText"/>.
public class AdventureSquareMatchPlayBallTask() : ApiTask(Post, "/adventures/squares/match");
