namespace ZentrikFootball;

/// <summary>The fonts of jersey numbers and names. Uniforms keep the number of the font.</summary>
public enum FontType
{
    Classic, Block, Chiseled, Chunk, Chunk_Tiger, Crate, Desert, Desert_Sand,
    Edge, Era, Future, Heavy, Heavy_Steel, Jagged, Jagged_Pattern, Lux,
    Modern, Narrow, Roman, Rounded, Royal, Sleek, Space, Square,
    Square_Gradient, Stealth, Stealth_Camo, Steed, Stencil, Versus, Warner, Western,
    Chalk, Bazaar, Gravel, Wizard, Classic_Slash, Retro, Crane,
}
