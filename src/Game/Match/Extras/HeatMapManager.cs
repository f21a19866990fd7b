using System;

namespace ZentrikFootball;

/// <summary>
/// For debugging: a grid over the field that shows where the players of the computer's team stand close together. Add it to
/// the match and read <see cref="heatMap"/>.
/// </summary>
public sealed class HeatMapManager : SingletonBehaviour<HeatMapManager>
{
    public const int height = 58, width = 26;

    const int heatMapUpdateAt = 100;

    /// <summary>From the field's origin to the first row and column: the end zone, and half the field's width.</summary>
    const int RowsBehindGoalLine = 5, ColumnsLeftOfMiddle = 13;

    /// <summary>What a player adds to his row and to those on both sides of it, each centred on his column.</summary>
    static readonly int[][] stamp = [[25, 50, 75, 100, 75, 50, 25], [35, 60, 75, 60, 35], [35, 50, 35], [25]];

    int frame;

    /// <summary>By row, from the back of the offense's end zone, and column, from the left. Drawn anew every two seconds.</summary>
    public int[,] heatMap { get; } = new int[height, width];

    protected override void OnCreated() => EnforceSingleton();

    protected override void OnPhysicsStep()
    {
        if (++frame <= heatMapUpdateAt)
            return;
        frame = 0;
        Array.Clear(heatMap);
        foreach (var player in MatchSide.Comp.Eleven)
            Add(player);
    }

    void Add(PlayerAI player)
    {
        var position = player.trans.Position;
        var row = (int)MathF.Floor(position.Z + RowsBehindGoalLine);
        var column = (int)MathF.Floor(position.X + ColumnsLeftOfMiddle);
        for (var rowOffset = 1 - stamp.Length; rowOffset < stamp.Length; rowOffset++)
        {
            var line = stamp[Math.Abs(rowOffset)];
            for (var i = 0; i < line.Length; i++)
                Add(player, row + rowOffset, column + i - line.Length / 2, line[i]);
        }
    }

    void Add(PlayerAI player, int row, int column, int heat)
    {
        if (row is >= 0 and < height && column is >= 0 and < width)
            heatMap[row, column] += heat;
        else
            Log.Info($"outside bounds: {row} {column} Player num: {player.number}");
    }
}
