global using Quorvin.Engine;
global using Quorvin.GUI;
global using Quorvin.Manager;
