global using Quorvin.Dialog;
global using Quorvin.GUI;
