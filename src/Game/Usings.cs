global using Quorvin.Engine;
