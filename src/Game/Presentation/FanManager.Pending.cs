namespace ZentrikFootball;

public sealed partial class FanManager { public static void Configure(StadiumSet stadium) { } }
