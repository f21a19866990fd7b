namespace ZentrikFootball;

/// <summary>What lies under a club's name in its end zones. The club's text names it.</summary>
enum EndzonePattern { Stripes, Chevrons, Checkers, Waves, Scales, Bricks, Peaks, Rays, Plaid, Dots, Hoops, Planks }
