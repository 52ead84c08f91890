global using Quorvin.Engine;
global using Quorvin.Manager;
global using Quorvin.Model;
