global using Quorvin.Asset;
global using Quorvin.Engine;
global using Quorvin.Manager;
global using Quorvin.Manager.Network;
global using Quorvin.Model;
global using Quorvin.Network;
global using Quorvin.Scene;
