global using Quorvin.Engine;
global using Fault = Quorvin.Engine.LayoutFault;
