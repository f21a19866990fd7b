using ZentrikFootball.Workbench;

return Commands.Run(args);
