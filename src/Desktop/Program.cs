using ZentrikFootball.Desktop;

return Launcher.Run();
